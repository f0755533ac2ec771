/*
 * Checks what closes the modal and what leaves it open, with a real navigation container around
 * it. Each test starts with the modal's route on top of `below`. The handlers write to the shared
 * `log`, so its order and content show what was called, and `app` goes back and reads the current
 * route from outside the tree.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Button } from '../molecules/button';
import { draw } from '../test-kit';
import { CenteredModal } from './centered-modal';

/** The smallest stack there is: it draws its top route. */
function Navigator({ children }: { children: ReactNode }) {
  // The router keeps both routes in its state, but only the one at `state.index` is rendered.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children });
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(Navigator)();

const app = createNavigationContainerRef<{ below: undefined; modal: undefined }>();
const log: string[] = [];

const Below = () => null;
/**
 * The route's name is read at the moment of the call. If `onDismiss` ran before going back, the
 * entry would say `dismissed over modal`.
 */
const Modal = () => (
  <CenteredModal onDismiss={() => log.push(`dismissed over ${app.getCurrentRoute()?.name}`)}>
    <Text onPress={() => log.push('pressed')}>Inside</Text>
    <Button onPress={() => log.push('done')}>Done</Button>
  </CenteredModal>
);

beforeEach(() => {
  // The array outlives each test, so it is emptied in place for the handlers that push to it.
  log.length = 0;
  draw(
    <NavigationContainer ref={app} initialState={{ routes: [{ name: 'below' }, { name: 'modal' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="below" component={Below} />
        <Stack.Screen name="modal" component={Modal} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

// The dimmed screen is hidden from screen readers while there is a cross, so its query has to
// include hidden elements. It comes before the card in the tree, which makes it the first of the
// two matches.
it.each([
  ['its cross', () => fireEvent.press(screen.getByRole('button', { name: 'Close' }))],
  [
    'the dimmed screen',
    () => fireEvent.press(screen.getAllByLabelText('Close', { includeHiddenElements: true })[0]!),
  ],
  ['the system’s way back', () => act(async () => app.goBack())],
])('closed by %s, goes back first and then calls `onDismiss`', async (_, close) => {
  await close();
  expect(log).toEqual(['dismissed over below']);
});

it('stays open for presses inside, and does not call `onDismiss` for them', async () => {
  fireEvent.press(screen.getByText('Inside'));
  fireEvent.press(screen.getByText('Done'));
  expect(log).toEqual(['pressed', 'done']);
  expect(app.getCurrentRoute()?.name).toBe('modal');
});
