/*
 * Checks which presses reach the caller, how theme and color fill the button, and at which size
 * its label settles. Timers are fake, so each test moves the clock by hand, and text layouts are
 * sent as events.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { draw } from '../test-kit';
import { Button } from './button';

jest.useFakeTimers();

/**
 * Reports a layout with this many lines. The entries are empty, as only their number matters to
 * the label.
 */
const layOut = (lines: number) =>
  fireEvent(screen.getByText('Go'), 'textLayout', { nativeEvent: { lines: Array(lines).fill({}) } });

it.each(['active', 'pressed', 'disabled'] as const)('does nothing when it is %s', (state) => {
  const onPress = jest.fn();
  draw(
    <Button state={state} onPress={onPress}>
      Go
    </Button>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  expect(onPress).not.toHaveBeenCalled();
});

it('takes two quick presses for one', () => {
  const onPress = jest.fn();
  draw(<Button onPress={onPress}>Go</Button>);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Go' }));
  press();
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  // Moves past the pause in which a further press is ignored.
  act(() => jest.advanceTimersByTime(600));
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

// Each device puts the time of the press elsewhere in the event. On a phone, `timeStamp` tells
// when the press was handled, so `nativeEvent.timestamp` has to win.
it.each([
  ['a finger on a phone', (timestamp: number) => ({ nativeEvent: { timestamp }, timeStamp: Date.now() })],
  ['a mouse', (timeStamp: number) => ({ nativeEvent: {}, timeStamp })],
  ['a key', (timeStamp: number) => ({ timeStamp })],
])('does so on a slow device, which handles the second press of %s late', (_what, eventAt) => {
  const onPress = jest.fn();
  draw(<Button onPress={onPress}>Go</Button>);
  const press = (time: number) => fireEvent.press(screen.getByRole('button', { name: 'Go' }), eventAt(time));
  // By their own times the first two presses lie 200 ms apart, though the clock moves 2000 ms
  // between them, so the second is dropped. The press at 900 comes 800 ms after the first and
  // counts.
  press(100);
  act(() => jest.advanceTimersByTime(2000));
  press(300);
  expect(onPress).toHaveBeenCalledTimes(1);
  press(900);
  expect(onPress).toHaveBeenCalledTimes(2);
});

const GRADIENT = 'RNSVGLinearGradient';
// The gradient needs the default theme and no color. A color replaces the fill of the theme.
it.each([
  [undefined, undefined, true, '#04b581'],
  ['default', undefined, true, '#04b581'],
  ['default', '#123456', false, '#123456'],
  ['quenda', undefined, false, '#00bd42'],
])('is filled as the theme %s and the color %s want it', (theme, color, hasGradient, fill) => {
  draw(<Button color={color}>Go</Button>, theme);
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn.includes(GRADIENT)).toBe(hasGradient);
  expect(drawn).toContain(fill);
});

it('is grey in every theme when it is disabled', () => {
  draw(<Button state="disabled">Go</Button>, 'quenda');
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#e3e3e3' });
  expect(screen.getByText('Go')).toHaveStyle({ color: '#768389' });
  expect(JSON.stringify(screen.toJSON())).not.toContain('#00bd42');
});

it('shrinks its label until it fits on one line', () => {
  const onFontSizeChange = jest.fn();
  draw(
    <Button size="large" onFontSizeChange={onFontSizeChange}>
      Go
    </Button>,
  );
  // Three layouts with two lines shrink 16 to 14.4, 12.96 and 11.664. The fourth has one line, so
  // the size stays and is reported, once.
  for (const lines of [2, 2, 2, 1]) layOut(lines);
  expect(onFontSizeChange.mock.calls).toEqual([[expect.closeTo(11.664)]]);
  expect(screen.getByText('Go')).toHaveStyle({ fontSize: expect.closeTo(11.664) });
});

it('stops at a third, also when a group shares the size', () => {
  let shared = 0;
  const share = (size: number) => (shared = size);
  const button = () => (
    <Button size="large" fontSize={shared} onFontSizeChange={share}>
      Go
    </Button>
  );
  draw(button());
  // The size passes 16 / 3 = 5.33 at the eleventh step, from 5.58 to 5.02, and is then shared. The
  // button gets it back as its new first size, but the limit still counts from 16, so the
  // remaining layouts do not shrink it further.
  for (let layouts = 0; layouts < 30; layouts++) {
    layOut(2);
    screen.rerender(button());
  }
  expect(shared).toBeCloseTo(16 * 0.9 ** 11);
});
