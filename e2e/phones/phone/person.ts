import * as timers from 'node:timers';
import type { Log } from './device';
import type { Engine } from './engine';
import { FIELD, type Screen, SWITCH, TEXT, type View, isHidden, partsOf, textOf } from './views';

/** A text as it stands, or a part of it */
export type Words = string | RegExp;

/** Milliseconds that people wait for something to happen. */
export const PATIENCE = 20_000;
/** Milliseconds between two actions. The app has time to draw, and people are not quicker either. */
const MOMENT = 50;

function* visible(views: View[]): Generator<View> {
  for (const view of views)
    if (!isHidden(view)) {
      yield view;
      yield* visible(partsOf(view));
    }
}

const nameOf = (view: View) => String(view.props.accessibilityLabel ?? textOf(view));

const fits = (words: Words, text: string) => (typeof words === 'string' ? words === text : words.test(text));

const canBePressed = ({ props }: View) => !!(props.onClick || props.accessible || props.focusable);
const isDisabled = ({ props }: View) =>
  !!(props.accessibilityState as { disabled?: boolean } | undefined)?.disabled;

const pause = (time: number) => new Promise<void>((resolve) => void timers.setTimeout(resolve, time));

/** What people see and do. Everything waits until it is possible, as people do. */
export function person({ roots, fire }: Screen, { now }: Engine, { problems }: Log) {
  const views = () => [...visible(roots())];

  /** All texts on the screen, from the back to the front */
  const texts = () =>
    views()
      .filter(({ name }) => TEXT.test(name))
      .map(textOf);

  async function wait<Found>(what: string, find: () => Found | undefined | false): Promise<Found> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await pause(MOMENT)) {
      const found = find();
      if (found) return found;
    }
    throw new Error([`Waited in vain for ${what}. There is:`, ...texts(), ...problems].join('\n  '));
  }

  /** The frontmost view of a kind */
  const find = (what: string, kind: RegExp) =>
    wait(what, () => views().findLast(({ name }) => kind.test(name)));
  /** All within reach of a finger: a modal covers what lies behind it. */
  const reachable = () => {
    const modal = views().findLast(({ props }) => /modal/i.test(String(props.stackPresentation)));
    return modal ? [...visible([modal])] : views();
  };
  const buttons = (words: Words) =>
    reachable().filter((view) => canBePressed(view) && !isDisabled(view) && fits(words, nameOf(view)));

  const touch = (view: View, event: string, isDown: boolean) => {
    const finger = {
      target: view.tag,
      identifier: 0,
      pageX: 10,
      pageY: 10,
      locationX: 10,
      locationY: 10,
      force: 1,
      timestamp: now(),
    };
    fire(view, event, { ...finger, touches: isDown ? [finger] : [], changedTouches: [finger] });
  };

  return {
    texts,
    sees: (words: Words) => wait(`"${words}"`, () => texts().some((text) => fits(words, text))),

    /** Presses the frontmost button with this name. `which` chooses another one: 0 is the one at the very back. */
    async press(words: Words, which = -1) {
      const view = await wait(`something to press named "${words}"`, () => buttons(words).at(which));
      touch(view, 'topTouchStart', true);
      // Lists first wait whether the finger moves, and only then take the touch for a press.
      await pause(160);
      touch(view, 'topTouchEnd', false);
      await pause(MOMENT);
    },

    async type(text: string) {
      const field = await find('a field', FIELD);
      fire(field, 'topFocus');
      fire(field, 'topChange', { text, eventCount: 1 });
      await pause(MOMENT);
      fire(field, 'topSubmitEditing', { text });
      fire(field, 'topBlur');
      fire(field, 'topEndEditing', { text });
      await pause(MOMENT);
    },

    async turnOnSwitch() {
      fire(await find('a switch', SWITCH), 'topChange', { value: true });
      await pause(MOMENT);
    },
  };
}
