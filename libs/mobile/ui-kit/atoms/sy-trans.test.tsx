/*
 * Checks what `SyTrans` draws: values that look like tags, its own tags and blanks, namespaces,
 * plurals and formats, and links. Most cases pass a whole text as the key, which is then drawn
 * itself; the others look up real translations. `textOf` draws the component inside a `Text` and
 * returns that outer element, so the checks see the text as a whole.
 */
import { errorReports } from '@sylva/platform';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { Linking } from 'react-native';
import { draw } from '../test-kit';
import { SyTrans } from './sy-trans';
import { Text } from './text';

function textOf(props: ComponentProps<typeof SyTrans>) {
  draw(
    <Text testID="text">
      <SyTrans {...props} />
    </Text>,
  );
  return screen.getByTestId('text');
}

it('shows names as they were typed', () => {
  // The last value holds a placeholder and a closing tag. It would come out wrong if values were
  // filled in before the tags are split, or filled in twice.
  const values = { userName: '<Tom> & Co', customerName: 'A<B', teamName: 'Team <3 {{userName}}</bold>' };
  expect(textOf({ i18nKey: 'onboarding:welcome-screen.text', values })).toHaveTextContent(
    'Congratulations, <Tom> & Co! You are now part of the A<B community and Team <3 {{userName}}</bold> team!',
  );
  // Finding each name as a text of its own shows that its tag wraps the name and nothing else.
  for (const name of Object.values(values))
    expect(screen.getByText(name)).toHaveStyle({ fontFamily: 'Montserrat-Bold' });
});

// In the third case the blank before `</bold>` is dropped, since another follows the tag. In the
// first, the blank between the paragraphs gives way to an empty line.
it.each([
  ['paragraphs apart', 'Note: <p>first.</p> <p>Second.</p>', 'Note: first.\n\nSecond.'],
  ['lines and hard blanks', 'Team<br>Seedlings<br />12<nbsp/>kg', 'Team\nSeedlings\n12\u00a0kg'],
  ['one blank where a tag ends', 'By <bold>25 kg </bold> a year', 'By 25 kg a year'],
  ['tags in tags', '<p>One <bold>two</bold></p>', 'One two'],
  ['unknown tags as they are', 'a <i>b</i> < c', 'a <i>b</i> < c'],
  ['a plain text with a point and a colon', 'Team: Moss. Go.', 'Team: Moss. Go.'],
])('draws %s', (_, i18nKey, shown) => {
  const text = textOf({ i18nKey });
  // The default normalizer trims and joins white space, which would hide the line breaks and hard
  // blanks under test.
  expect(text).toHaveTextContent(shown, { normalizer: (content) => content });
});

it('looks in the namespace of its caller', () => {
  const values = { userName: undefined, customerName: 'Birch', teamName: 'Moss' };
  // `useTranslation` is a hook, so it needs a component to run in.
  const Screen = () => (
    <SyTrans t={useTranslation('onboarding').t} i18nKey="welcome-screen.text" values={values} />
  );
  draw(
    <Text testID="text">
      <Screen />
    </Text>,
  );
  // A value that is not known yet leaves no placeholder behind.
  expect(screen.getByTestId('text')).toHaveTextContent(/^Congratulations, ! You are now part of the Birch/);
});

// No `count` prop is passed: `SyTrans` takes it from `values`, and it selects the singular or
// plural.
it.each([
  ['challenge.deep-dive-screen.earn-seedling', { count: 1, amount: 1 }, 'Earn 1 Seedling'],
  ['challenge.deep-dive-screen.earn-seedling', { count: 5, amount: 5 }, 'Earn 5 Seedlings'],
  [
    '{{count, number}} <bold>by</bold> {{who, list}}',
    { count: 1250, who: ['<A>', 'B & C'] },
    '1,250 by <A> and B & C',
  ],
])('fills %s with %j', (i18nKey, values, shown) => {
  expect(textOf({ i18nKey, values })).toHaveTextContent(shown);
});

it('opens links, and reports one that cannot be opened', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no browser'));
  const report = jest.spyOn(errorReports, 'reportError').mockReturnValue();
  textOf({ i18nKey: 'Read <more>all</more>', links: { more: 'https://a.example' } });
  fireEvent.press(screen.getByRole('link', { name: 'all' }));
  expect(openURL).toHaveBeenCalledWith('https://a.example');
  // The failed opening is handled only after the press has returned. This lets the `catch` run
  // before the report is checked.
  await act(async () => {});
  expect(report).toHaveBeenCalledWith(new Error('no browser'));
});
