/*
 * One test takes the guard through a whole failure: the content throws, the error is reported,
 * Back is pressed, the content is repaired and a second try shows it.
 */
import { errorReports } from '@sylva/platform';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FailureGuard } from './failure-guard';

// The module needs classes that only exist on phones.
jest.mock('expo-video', () => ({}));

const failure = new Error('No picture');
/**
 * Content reads this on each render, so setting it to false repairs the component without
 * rendering the tree anew.
 */
let isBroken = true;
function Content() {
  if (isBroken) throw failure;
  return <Text>Content</Text>;
}

it('reports a component that throws, and offers to go back or to try again', async () => {
  const report = jest.spyOn(errorReports, 'reportError');
  const log = jest.spyOn(console, 'error').mockImplementation();
  const goBack = jest.fn();
  render(
    <FailureGuard wayBack={{ canGoBack: () => true, goBack }}>
      <Content />
    </FailureGuard>,
  );
  expect(report).toHaveBeenCalledWith(failure);
  // The error also shows in the console, for developers.
  expect(log.mock.calls.flat()).toContain(failure);
  // The mocked `goBack` changes no screen, so the fallback stays and its other button can be
  // pressed next.
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goBack).toHaveBeenCalled();

  isBroken = false;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  // The guard fetches records before it renders its children again, so the content appears only
  // after a wait.
  await screen.findByText('Content');
});
