import { type Device, INSETS, type Log, SCREEN } from './device';
import type { Engine } from './engine';
import { complaints } from './fits';

/** A native view with what the app has told it. */
export interface View {
  readonly tag: number;
  /** Such as "RCTParagraph" */
  readonly name: string;
  readonly props: Readonly<Record<string, unknown>>;
  readonly children: View[];
  /** Tells React which component an event is for */
  readonly handle: object;
}

/** Names of the views with text, of text fields and of switches */
export const TEXT = /^RCT(Paragraph|Text)$/;
export const FIELD = /TextInput/;
export const SWITCH = /^(RCT|Android)Switch$/;

/** Stands in the list of calls where the app first draws something. */
export const FIRST_PICTURE = 'first picture';

export const isHidden = ({ name, props }: View) =>
  props.display === 'none' || (name === 'RNSScreen' && props.activityState === 0);

/** The children that show. The first one of a masked view is only the mask for the second one. */
export const partsOf = ({ name, children }: View) =>
  name === 'RNCMaskedView' ? children.slice(1) : children;

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text) : partsOf(view).map(textOf).join('');

type Props = Record<string, unknown> | null;
type Dispatch = (handle: object, event: string, payload: object) => void;
type Measured = (...sizes: number[]) => void;

export interface Screen {
  /** The outermost views, from the back to the front. */
  roots: () => View[];
  /** Sends an event of a view to the app, as native code does. */
  fire: (view: View, event: string, payload?: object) => void;
}

const merge = (old: View['props'], changes: Props) =>
  Object.fromEntries(Object.entries({ ...old, ...changes }).filter(([, value]) => value !== null));

const ALL = { x: 0, y: 0, ...SCREEN };
const LINE = {
  text: '',
  x: 0,
  y: 0,
  width: 100,
  height: 20,
  ascender: 1,
  capHeight: 1,
  descender: 1,
  xHeight: 1,
};

/** Events that native views send once they show. There is no layout: each view is as large as the screen. */
const FIRST_EVENTS: [RegExp, [event: string, payload?: object][]][] = [
  [/^RNCSafeAreaProvider$/, [['topInsetsChange', { insets: INSETS, frame: ALL }]]],
  [/^RNSScreen$/, [['topWillAppear'], ['topAppear']]],
  [/^MLRN.*MapView$/, [['topWillStartLoadingMap'], ['topDidFinishLoadingStyle'], ['topDidFinishLoadingMap']]],
];

/** Views without a spec. Native code describes them to the app in this form. */
const WITHOUT_SPEC: Record<string, object> = {
  RNCMaskedView: {
    Commands: {},
    NativeProps: { androidRenderingMode: 'String' },
    bubblingEventTypes: {},
    directEventTypes: {},
    baseModuleName: null,
  },
};

/** Answers to questions for a view's size, the same for each view */
export const MEASURES = {
  measure: (_view: unknown, done: Measured) => done(0, 0, SCREEN.width, 100, 0, 0),
  measureInWindow: (_view: unknown, done: Measured) => done(0, 0, SCREEN.width, 100),
  getBoundingClientRect: () => [0, 0, SCREEN.width, 100],
};

/** Keeps in memory what native code would draw. */
export function installViews({ specs }: Device, { after, run }: Engine, { calls, problems }: Log): Screen {
  const roots = new Map<number, View[]>();
  const greeted = new WeakSet<object>();
  let dispatch: Dispatch = () => {};

  const fire: Screen['fire'] = (view, event, payload) =>
    run(() => dispatch(view.handle, event, { target: view.tag, ...payload }));

  function greet(view: View) {
    view.children.forEach(greet);
    if (greeted.has(view.handle)) return;
    greeted.add(view.handle);
    if (view.props.onLayout) fire(view, 'topLayout', { layout: ALL });
    if (view.props.onTextLayout) fire(view, 'topTextLayout', { lines: [LINE] });
    if (view.props.onLoad) fire(view, 'topLoad', { source: { uri: '', width: 10, height: 10 } });
    for (const [name, events] of FIRST_EVENTS)
      if (name.test(view.name)) for (const [event, payload] of events) fire(view, event, payload);
  }

  /** Reports properties that do not fit the view's spec, and returns all of them. */
  function check(name: string, props: Props) {
    for (const { name: prop, typeAnnotation } of specs.views[name]?.props ?? [])
      if (props?.[prop] !== null && props?.[prop] !== undefined)
        problems.push(...complaints(typeAnnotation, props[prop], `<${name} ${prop}>`));
    return props;
  }
  const clone = (view: View, props: Props, children: View[]): View => ({
    ...view,
    props: merge(view.props, check(view.name, props)),
    children: [...children],
  });

  Object.assign(globalThis, {
    nativeFabricUIManager: {
      createNode: (tag: number, name: string, _root: number, props: Props, handle: object): View => ({
        tag,
        name,
        props: merge({}, check(name, props)),
        handle,
        children: [],
      }),
      cloneNode: (view: View) => clone(view, null, view.children),
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => clone(view, null, children),
      cloneNodeWithNewProps: (view: View, props: Props) => clone(view, props, view.children),
      cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [Props] | [View[], Props]) =>
        rest.length === 2 ? clone(view, rest[1], rest[0]) : clone(view, rest[0], []),
      appendChild: (parent: View, child: View) => {
        parent.children.push(child);
        return parent;
      },
      createChildSet: () => [],
      appendChildToSet: (set: View[], child: View) => void set.push(child),
      completeRoot: (root: number, set: View[]) => {
        if (!roots.size) calls.push({ name: FIRST_PICTURE, args: [] });
        roots.set(root, set);
        after(() => set.forEach(greet));
      },
      registerEventHandler: (handler: Dispatch) => {
        dispatch = handler;
      },
      ...MEASURES,
      measureLayout: (_view: View, _to: View, _fail: () => void, done: Measured) =>
        done(0, 0, SCREEN.width, 100),
      findNodeAtPoint: (_view: View, _x: number, _y: number, done: (view: null) => void) => done(null),
      findShadowNodeByTag_DEPRECATED: () => null,
      compareDocumentPosition: () => 0,
      configureNextLayoutAnimation() {},
      sendAccessibilityEvent: (...args: [View, string]) =>
        void calls.push({ name: 'sendAccessibilityEvent', args }),
      setNativeProps() {},
      dispatchCommand() {},
      setIsJSResponder() {},
      shouldUseViewTransition: () => false,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268_435_456,
      unstable_getCurrentEventPriority: () => 32,
    },
    __nativeComponentRegistry__hasComponent: () => true,
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
    RN$LegacyInterop_UIManager_getConstants: () => WITHOUT_SPEC,
    RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => WITHOUT_SPEC[name],
  });

  return { roots: () => [...roots.values()].flat(), fire };
}
