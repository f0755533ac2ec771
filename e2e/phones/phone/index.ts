import { type Device, type Log, SCREEN } from './device';
import { becomePhoneEngine } from './engine';
import { installExpo, videos } from './expo';
import { installModules } from './native-modules';
import { type Connection, networkModules } from './network';
import { animateOnOneEngine } from './one-engine';
import { person } from './person';
import { screenReader } from './screen-reader';
import { type Surroundings, reactNativeModules } from './react-native';
import { vendorModules } from './vendors';
import { installViews } from './views';

declare const globalThis: {
  __rctDeviceEventEmitter: { emit: (event: string, ...payload: unknown[]) => void };
  RN$stopSurface: (rootTag: number) => void;
};

/**
 * Turns the engine in which this runs into a phone with an empty screen. This folder only stands in for native code.
 * The app's script, with all libraries, runs in the same engine after that.
 */
export function turnOn(device: Device, openedBy: string | null = null) {
  const log: Log = { calls: [], problems: [] };
  const surroundings: Surroundings = { isInFront: true, link: openedBy, permissions: {} };
  const connection: Connection = { failed: [] };

  const engine = becomePhoneEngine(log);
  const emit = (event: string, ...payload: unknown[]) =>
    void engine.after(() => globalThis.__rctDeviceEventEmitter.emit(event, ...payload));
  const network = networkModules(device.system, engine, connection, emit);
  installModules(
    device,
    {
      ...reactNativeModules(device, engine, surroundings),
      ...vendorModules(device, engine, surroundings),
      ...network.modules,
    },
    engine,
    log,
  );
  const expo = installExpo(device, engine, log, surroundings);
  const screen = installViews(device, engine, log);
  animateOnOneEngine();

  /** Each window of the app has a root of its own. */
  let rootTag = 1;

  const openApp = () =>
    engine.callApp('AppRegistry', 'runApplication', 'sylva', { rootTag, initialProps: {}, fabric: true });

  const tell = (url: string) => {
    surroundings.link = url;
    expo.ExpoLinking?.emit('onURLReceived', { url });
  };

  const turnTo = (isInFront: boolean) => {
    surroundings.isInFront = isInFront;
    emit('appStateDidChange', { app_state: isInFront ? 'active' : 'background' });
  };

  return {
    ...log,
    stored: device.stored,
    ...person(screen, engine, log),
    ...screenReader(device.system, screen, log),
    connection,
    surroundings,
    videos,
    /** Shows the app. Its script must have run before. */
    openApp,
    leaveApp: () => {
      for (const video of videos) video.pause();
      turnTo(false);
    },
    comeBack: () => turnTo(true),
    openLink: (url: string) => {
      tell(url);
      emit('url', { url });
    },
    /** What "Back" does on the first screen of an app that a link has opened, on Android: only its scripts stay. */
    closeWindow: () => {
      turnTo(false);
      engine.run(() => globalThis.RN$stopSurface(rootTag));
      rootTag += 10;
    },
    /** React Native does not tell of a link that opens a new window. */
    openWindow: (url: string) => {
      tell(url);
      openApp();
      turnTo(true);
    },
    /** Android's own button, or the gesture in its place */
    pressBack: () => emit('hardwareBackPress'),
    /** Android's keyboard covers the lower part of the window, and says so. */
    showKeyboard: (isShown: boolean) =>
      emit(isShown ? 'keyboardDidShow' : 'keyboardDidHide', {
        endCoordinates: { screenX: 0, screenY: 500, width: SCREEN.width, height: isShown ? 300 : 0 },
        duration: 0,
      }),
    turnOff: () => {
      engine.stop();
      network.abortAll();
    },
  };
}

export type Phone = ReturnType<typeof turnOn>;
