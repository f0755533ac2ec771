import { type Device, INSETS, SCREEN } from './device';
import type { Engine } from './engine';
import type { Modules } from './native-modules';

/** What the user sees and does outside the app's own views. */
export interface Surroundings {
  isInFront: boolean;
  /** The link that started the app */
  openedBy: string | null;
  /** The system's own question that waits for an answer */
  question?: { text: string; answer: (label: string) => void };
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
    getInitialURL: () => surroundings.openedBy,
    canOpenURL: () => true,
    openURL: () => true,
  };
  const animations = {
    startAnimatingNode: (_id: number, _node: number, { toValue = 0 }: { toValue?: number }, end: Done) =>
      after(() => end({ finished: true, value: toValue })),
    getValue: (_tag: number, done: Done) => done(0),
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
    NativeDOMCxx: {
      measure: (_view: unknown, done: Done) => done(0, 0, SCREEN.width, 100, 0, 0),
      measureInWindow: (_view: unknown, done: Done) => done(0, 0, SCREEN.width, 100),
      getBoundingClientRect: () => [0, 0, SCREEN.width, 100],
    },

    // Each system has one of them.
    NativeAnimatedTurboModule: animations,
    NativeAnimatedModule: animations,

    LinkingManager: links,
    IntentAndroid: links,

    AlertManager: {
      alertWithArgs: (
        { title = '', message = '', buttons = [] }: { title?: string; message?: string; buttons?: object[] },
        done: Done,
      ) => {
        const labels = buttons.map((button) => Object.values(button)[0]);
        surroundings.question = {
          text: `${title}\n${message}`,
          answer: (label) => done(Object.keys(buttons[labels.indexOf(label)] ?? {})[0], ''),
        };
      },
    },
    DialogManagerAndroid: {
      getConstants: () => ({
        buttonClicked: 'buttonClicked',
        dismissed: 'dismissed',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      }),
      showAlert: (config: Record<string, string>, _fail: Done, done: Done) => {
        const buttons = {
          [config.buttonPositive ?? '']: -1,
          [config.buttonNegative ?? '']: -2,
          [config.buttonNeutral ?? '']: -3,
        };
        surroundings.question = {
          text: `${config.title}\n${config.message}`,
          answer: (label) => done('buttonClicked', buttons[label]),
        };
      },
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
