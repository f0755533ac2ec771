/*
 * Puts a global `expo` object in place, with the base classes and the modules that Expo's
 * JavaScript looks for. Most answers are fixed. Some follow the device, such as the language and
 * the settings, and the link is read from the surroundings, which the rest of the phone changes.
 * Each module is also an event emitter, and the installed modules are returned, so that the phone
 * can send events on the very objects to which the app listens. It must run after the engine is
 * made, whose timers delay the answers.
 */
import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { basename } from 'node:path';
import { type Device, INSETS, type Log } from './device';
import type { Engine } from './engine';
import type { Surroundings } from './react-native';

type Listener = (...args: unknown[]) => void;

/** Classes that Expo's native code provides on phones. */
class EventEmitter {
  /**
   * One set of listeners for each event, so a listener that is added twice for the same event is
   * called once.
   */
  #listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    // The app unsubscribes through this object. Removing a second time does no harm.
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event);
  }
  emit(event: string, ...args: unknown[]) {
    // Walks a copy, so a listener that removes itself or adds another while it runs does not
    // change who hears this event.
    for (const listener of [...(this.#listeners.get(event) ?? [])]) listener(...args);
  }
  listenerCount(event: string) {
    return this.#listeners.get(event)?.size ?? 0;
  }
}

class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** All videos that the app has made */
export const videos: VideoPlayer[] = [];

class VideoPlayer extends SharedObject {
  /**
   * `play` and `pause` only flip this flag. They do not move `currentTime` or send an event, so a
   * test that needs progress has to bring it about itself.
   */
  playing = false;
  currentTime = 0;
  duration = 60;
  status = 'idle';
  constructor(public source: unknown) {
    super();
    // The phone pauses the videos in this list when the app is left. `release` does not take a
    // player out, so tests can still look at it afterwards.
    videos.push(this);
  }
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
}

function modules(
  { system, language, settings }: Device,
  { after }: Engine,
  { calls }: Log,
  surroundings: Surroundings,
): Record<string, object> {
  /** An answer that comes a moment later, as from native code. */
  const later =
    <Args extends unknown[]>(answer: (...args: Args) => unknown) =>
    (...args: Args) =>
      new Promise((resolve) => after(() => resolve(answer(...args))));
  // "en-GB" gives "en" and "GB", while a plain "de" gives "de" and a region of null.
  const [languageCode, regionCode = null] = language.split('-');
  const fonts: string[] = [];

  // Answers made with `later` wait for a timer of the engine, so they arrive after the calling
  // code has finished, and those still waiting when the engine stops are not given. The other
  // functions answer at once, because their callers use the result directly.
  return {
    ExponentConstants: {
      manifest: JSON.stringify({
        name: 'sylva',
        slug: 'sylva',
        scheme: [settings.SCHEME, settings.AUTH_SCHEME],
        extra: { settings },
      }),
      executionEnvironment: 'bare',
      statusBarHeight: INSETS.top,
      platform: { [system]: {} },
    },
    ExpoApplication: {
      applicationId: settings.BUNDLE_ID,
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
    },
    ExpoAsset: { downloadAsync: later((url: string) => `file:///cache/${basename(url)}`) },
    ExpoClipboard: { setStringAsync: later(() => true), getStringAsync: later(() => '') },
    ExpoCrypto: {
      digestStringAsync: later((name: string, text: string, { encoding }: { encoding: 'hex' | 'base64' }) =>
        createHash(name.toLowerCase().replace('-', '')).update(text).digest(encoding),
      ),
      getRandomValues: randomFillSync,
      randomUUID,
    },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoFontLoader: {
      // This is the same array to which `loadAsync` adds, so a font counts as loaded from the
      // moment its promise is answered.
      getLoadedFonts: () => fonts,
      loadAsync: later((name: string) => void fonts.push(name)),
    },
    ExpoFontUtils: {},
    ExpoKeepAwake: { activate: later(() => true), deactivate: later(() => true) },
    ExpoLinking: {
      // Read at the time of the call, so a link that is opened after the installation is found
      // too.
      getLinkingURL: () => surroundings.link,
      // Clears the link for the whole phone, since the surroundings are shared. `void` keeps the
      // assigned value from becoming the answer.
      clearInitialURL: () => void (surroundings.link = null),
    },
    ExpoLocalization: {
      // Only the tag, the language and the region follow the device. Currency, separators and
      // units stay the same for each language, so expected texts do not depend on the machine that
      // runs the tests.
      getLocales: () => [
        {
          languageTag: language,
          languageCode,
          regionCode,
          languageRegionCode: regionCode,
          languageScriptCode: null,
          currencyCode: 'EUR',
          currencySymbol: '€',
          languageCurrencyCode: 'EUR',
          languageCurrencySymbol: '€',
          decimalSeparator: '.',
          digitGroupingSeparator: ',',
          textDirection: 'ltr',
          measurementSystem: 'metric',
          temperatureUnit: 'celsius',
        },
      ],
      // The time zone is fixed for the same reason.
      getCalendars: () => [
        { calendar: 'gregory', timeZone: 'Europe/Berlin', uses24hourClock: true, firstWeekday: 2 },
      ],
    },
    ExpoNetwork: {
      getNetworkStateAsync: later(() => ({ type: 'WIFI', isConnected: true, isInternetReachable: true })),
    },
    ExpoSplashScreen: {
      // Noted by hand, because Expo's modules do not pass through the code that records the calls
      // of the other native modules.
      preventAutoHideAsync: async () => {
        calls.push({ name: 'ExpoSplashScreen.preventAutoHideAsync', args: [] });
        return true;
      },
      internalPreventAutoHideAsync: later(() => true),
      internalMaybeHideAsync: later(() => true),
      hide() {},
      setOptions() {},
    },
    ExpoSystemUI: { setBackgroundColorAsync: later(() => null) },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: true,
      isEmergencyLaunch: false,
      checkAutomatically: 'ON_ERROR_RECOVERY',
      runtimeVersion: '1.0.0',
      channel: '',
      updateId: null,
      commitTime: null,
      manifestString: '{}',
      localAssets: {},
      initialContext: { isUpdateAvailable: false, isUpdatePending: false, isChecking: false },
    },
    ExpoVideo: { VideoPlayer, VideoThumbnail: SharedObject, isPictureInPictureSupported: () => false },
    ExpoWebBrowser: {
      openAuthSessionAsync: later(() => ({ type: 'cancel' })),
      openBrowserAsync: later(() => ({ type: 'opened' })),
      maybeCompleteAuthSession: () => ({ type: 'failed' }),
    },
  };
}

/** Expo's modules have no specs that could be read, so these are written from what its JavaScript expects. */
export function installExpo(device: Device, engine: Engine, log: Log, surroundings: Surroundings) {
  const installed: Record<string, NativeModule> = {};
  // The members are copied onto an emitter of their own, so listeners of one module do not hear
  // events of another.
  for (const [name, members] of Object.entries(modules(device, engine, log, surroundings)))
    installed[name] = Object.assign(new NativeModule(), members);
  Object.assign(globalThis, {
    expo: {
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      modules: installed,
      uuidv4: randomUUID,
      // The same empty description serves for each view, whatever its name.
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      installOnUIRuntime() {},
      expoModulesCoreVersion: { version: '56', major: 56, minor: 0, patch: 0 },
      cacheDir: 'file:///cache/',
      documentsDir: 'file:///documents/',
    },
  });
  return installed;
}
