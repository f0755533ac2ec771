import type { System } from '../specs';
import type { Log } from './device';
import { FIELD, type Screen, SWITCH, TEXT, type View, isHidden, partsOf, textOf } from './views';

/** How the screen readers of both systems name a role */
const ROLES: Record<string, string | undefined> = {
  adjustable: 'slider',
  button: 'button',
  checkbox: 'checkbox',
  heading: 'heading',
  image: 'image',
  img: 'image',
  link: 'link',
  radio: 'radio button',
  search: 'search field',
  slider: 'slider',
  switch: 'switch',
};
/** Only Android's screen reader names the last two. */
const ROLES_ON_ANDROID: typeof ROLES = { ...ROLES, combobox: 'drop-down list', tab: 'tab' };

interface State {
  busy?: boolean;
  checked?: boolean;
  disabled?: boolean;
  expanded?: boolean;
  selected?: boolean;
}
interface Value {
  min?: number;
  max?: number;
  now?: number;
  text?: string;
}

const isControl = ({ name, props }: View) => !!props.onClick || FIELD.test(name) || SWITCH.test(name);

function valueOf({ min = 0, max, now, text }: Value) {
  if (text || now === undefined || max === undefined) return text;
  return `${Math.round((100 * (now - min)) / (max - min || 1))} %`;
}

function statesOf({ name, props }: View) {
  const state = (props.accessibilityState ?? {}) as State;
  return [
    SWITCH.test(name) && (props.value || props.on ? 'on' : 'off'),
    state.checked !== undefined && (state.checked ? 'checked' : 'not checked'),
    state.selected && 'selected',
    state.disabled && 'dimmed',
    state.busy && 'busy',
    valueOf((props.accessibilityValue ?? {}) as Value),
  ].filter((word) => typeof word === 'string');
}

/** What VoiceOver and TalkBack find on the screen, by the rules of React Native's views. */
export function screenReader(system: System, { roots }: Screen, { calls }: Log) {
  const isSilent = (view: View) =>
    isHidden(view) ||
    (system === 'ios'
      ? view.props.accessibilityElementsHidden === true
      : view.props.importantForAccessibility === 'no-hide-descendants');

  const isStop = ({ name, props }: View) =>
    props.accessible === true ||
    FIELD.test(name) ||
    SWITCH.test(name) ||
    (TEXT.test(name) && (system === 'android' || props.accessible !== false));

  /** What a view without a label says: the texts of all views in it that are not read by themselves. */
  function within(view: View): string {
    if (view.props.accessibilityLabel) return String(view.props.accessibilityLabel);
    if (TEXT.test(view.name)) return textOf(view);
    return partsOf(view)
      .filter((part) => !isSilent(part) && !(system === 'android' && part.props.accessible === true))
      .map(within)
      .filter(Boolean)
      .join(', ');
  }

  function roleOf({ name, props }: View) {
    if (FIELD.test(name)) return 'text field';
    if (SWITCH.test(name)) return 'switch';
    return (system === 'ios' ? ROLES : ROLES_ON_ANDROID)[String(props.role ?? props.accessibilityRole)];
  }

  function read(view: View) {
    const name = FIELD.test(view.name)
      ? String(view.props.accessibilityLabel ?? view.props.placeholder ?? '')
      : within(view);
    const role = roleOf(view);
    const isClear = !!name && (!!role || !isControl(view));
    return { isClear, text: [name || '(no name)', role, ...statesOf(view)].filter(Boolean).join(', ') };
  }

  /** The parts that can be read: of a stack only the top screen, and nothing behind an overlay that acts as a modal. */
  function audiblePartsOf(view: View) {
    const parts = partsOf(view);
    const locking = parts.filter(
      ({ name, props }) =>
        name === 'RNSFullWindowOverlay' && props.accessibilityContainerViewIsModal !== false,
    );
    if (locking.length) return locking;
    return view.name === 'RNSScreenStack' ? parts.slice(-1) : parts;
  }

  function* stopsIn(view: View): Generator<View> {
    if (isSilent(view)) return;
    const isOne = isStop(view);
    if (isOne) yield view;
    if (!isOne) for (const part of audiblePartsOf(view)) yield* stopsIn(part);
    // Only on Android can people reach a control within another one.
    else if (system === 'android') for (const part of view.children) yield* controlsIn(part);
  }
  function* controlsIn(view: View): Generator<View> {
    if (isSilent(view)) return;
    if (isStop(view) && !TEXT.test(view.name)) yield* stopsIn(view);
    else for (const part of partsOf(view)) yield* controlsIn(part);
  }

  const stops = () => roots().flatMap((root) => [...stopsIn(root)].map(read));

  return {
    /** What it says at each stop when the user swipes through the screen */
    stops: () => stops().map(({ text }) => text),
    /** Stops without a name, and controls without a role */
    unclearStops: () => stops().flatMap(({ isClear, text }) => (isClear ? [] : [text])),
    /** What the app has told it to say */
    announced: () =>
      calls.flatMap(({ name, args: [what] }) => {
        if (/announceForAccessibility/.test(name)) return String(what);
        return name === 'sendAccessibilityEvent' ? read(what as View).text : [];
      }),
  };
}
