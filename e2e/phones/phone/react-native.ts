import { type Device, INSETS, SCREEN } from './device';
import type { Engine } from './engine';
import type { Modules } from './native-modules';
import { MEASURES } from './views';

/** What the user sees and does outside the app's own views. */
export interface Surroundings {
  isInFront: boolean;
  /** The link that the phone keeps for the app until the app has followed it */
  link: string | null;
  /** The user's answers so far. If one is missing, the app may still ask. */
  permissions: Partial<Record<'notifications' | 'photos', 'granted' | 'blocked'>>;
  /** The system's own question that waits for an answer */
  question?: { text: string; answer: (label: RegExp) => void };
}

type Done = (...args: unknown[]) => void;

const VERSION = { major: 0, minor: 85, patch: 3, prerelease: null };

const CONSTANTS = {
  ios: {
    interfaceIdiom: 'phone',
    osVersion: '18.5',
    systemName: 'iOS',
    forceTouchAvailable: false,
    isTesting: false,
    isDisableAnimations: false,
    isMacCatalyst: false,
    reactNativeVersion: VERSION,
  },
  android: {
    Version: 35,
    Release: '15',
    Serial: 'unknown',
    Fingerprint: 'sylva',
    Model: 'Phone',
    Brand: 'Phone',
    Manufacturer: 'Phone',
    uiMode: 'normal',
    isTesting: false,
    reactNativeVersion: VERSION,
  },
};

const BUTTONS = {
  buttonClicked: 'buttonClicked',
  dismissed: 'dismissed',
  buttonPositive: -1,
  buttonNegative: -2,
  buttonNeutral: -3,
};

const SCALE = 3;
const POINTS = { ...SCREEN, scale: SCALE, fontScale: 1 };
const PIXELS = {
  ...POINTS,
  width: SCREEN.width * SCALE,
  height: SCREEN.height * SCALE,
  densityDpi: 160 * SCALE,
};

const DIMENSIONS = {
  ios: { window: POINTS, screen: POINTS },
  android: { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
};

/** React Native's own modules. */
export function reactNativeModules(
  { system, language }: Device,
  { after, now }: Engine,
  surroundings: Surroundings,
): Modules {
  const links = {
    canOpenURL: () => true,
    openURL: () => true,
  };
  const animations = {
    startAnimatingNode: (_id: number, _node: number, { toValue = 0 }: { toValue?: number }, end: Done) =>
      after(() => end({ finished: true, value: toValue })),
    getValue: (_tag: number, done: Done) => done(0),
  };
  /** Shows a question of the system. `buttons` are labels by key; `tell` gets the key of the pressed one. */
  const ask = (text: string, buttons: Record<string, string>, tell: (key: string) => void) => {
    surroundings.question = {
      text,
      answer: (label) => {
        const [key] = Object.entries(buttons).find(([, own]) => label.test(own)) ?? [];
        if (!key) throw new Error(`The question has no button ${label}`);
        tell(key);
      },
    };
  };
  const isOff = (done: Done) => done(false);

  return {
    PlatformConstants: { getConstants: () => CONSTANTS[system] },
    DeviceInfo: {
      getConstants: () => ({ Dimensions: DIMENSIONS[system], isEdgeToEdge: system === 'android' }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/main.jsbundle' }) },
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: language }),
    },
    StatusBarManager: { getConstants: () => ({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }) },
    Appearance: { getColorScheme: () => 'light' },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (done: Done) =>
        after(() => done({ app_state: surroundings.isInFront ? 'active' : 'background' })),
    },

    NativeMicrotasksCxx: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: Done) => after(() => run({ didTimeout: false, timeRemaining: () => 30 }), 1),
      cancelIdleCallback: (id: number) => clearTimeout(id),
    },
    NativePerformanceCxx: { now, timeOrigin: () => 0 },
    NativeDOMCxx: MEASURES,

    // iOS and Android have different names for the same module.
    NativeAnimatedTurboModule: animations,
    NativeAnimatedModule: animations,

    LinkingManager: links,
    IntentAndroid: links,

    AlertManager: {
      alertWithArgs: (
        { title, message, buttons }: { title: string; message: string; buttons: Record<string, string>[] },
        done: Done,
      ) => ask(`${title}\n${message}`, Object.assign({}, ...buttons), (key) => done(key, '')),
    },
    DialogManagerAndroid: {
      getConstants: () => BUTTONS,
      showAlert: ({ title, message, ...buttons }: Record<string, string>, _fail: Done, done: Done) =>
        ask(`${title}\n${message}`, buttons, (key) =>
          done(BUTTONS.buttonClicked, BUTTONS[key as keyof typeof BUTTONS]),
        ),
    },

    AccessibilityManager: {
      getCurrentVoiceOverState: isOff,
      getCurrentReduceMotionState: isOff,
      getCurrentBoldTextState: isOff,
      getCurrentGrayscaleState: isOff,
      getCurrentInvertColorsState: isOff,
      getCurrentReduceTransparencyState: isOff,
      getCurrentDarkerSystemColorsState: isOff,
      getCurrentPrefersCrossFadeTransitionsState: isOff,
    },
    AccessibilityInfo: { isReduceMotionEnabled: isOff, isTouchExplorationEnabled: isOff },
    ImageLoader: {
      getSize: () => (system === 'ios' ? [320, 240] : { width: 320, height: 240 }),
      prefetchImage: () => true,
    },
  };
}
