/*
 * Makes Node's global scope look like the engine of a phone, and gives the rest of the simulated
 * phone its clock, timers and way into the app. Code of the app that a timer or native code starts
 * goes through `run`, which writes errors to the log's problems instead of letting them end the
 * process. Timers that have yet to fire are kept in one set, so that turning the phone off can
 * clear them together. It has to run before the app's script, which would otherwise find the
 * globals of Node.
 */
import { Buffer } from 'node:buffer';
import * as timers from 'node:timers';
import type { Log } from './device';

/** What Node's engine has and a phone's lacks. */
const MISSING: [object, string[]][] = [
  [
    globalThis,
    [
      'SharedArrayBuffer',
      'Atomics',
      'WebAssembly',
      'Iterator',
      'FinalizationRegistry',
      'DisposableStack',
      'AsyncDisposableStack',
      'SuppressedError',
      'Float16Array',
    ],
  ],
  [
    Intl,
    [
      'PluralRules',
      'ListFormat',
      'Locale',
      'DisplayNames',
      'RelativeTimeFormat',
      'Segmenter',
      'DurationFormat',
      'supportedValuesOf',
    ],
  ],
];

export type Run = (...args: unknown[]) => unknown;

export interface Engine {
  /** Calls a function of the app, and notes what it throws. */
  run: (call: () => void) => void;
  after: (call: () => void, delay?: number) => number;
  now: () => number;
  /** Calls a function that the app has registered for native code. */
  callApp: (module: string, method: string, ...args: unknown[]) => void;
  stop: () => void;
}

/** The message, and the first lines of the stack */
const textOf = (error: unknown) =>
  error instanceof Error ? (error.stack ?? error.message).split('\n').slice(0, 6).join('\n') : String(error);

const LEVELS = ['debug', 'log', 'warning', 'error'];
const WARNING = 2;

/** Turns Node's engine into a phone's: removes what phones lack, and adds the functions that only phones have. */
export function becomePhoneEngine({ problems }: Log): Engine {
  // Deleting this way returns false instead of throwing, and a name that this Node does not have
  // does no harm.
  for (const [holder, names] of MISSING) for (const name of names) Reflect.deleteProperty(holder, name);

  const started = Date.now();
  const now = () => Date.now() - started;
  const run = (call: () => void) => {
    try {
      call();
    } catch (error) {
      problems.push(`thrown: ${textOf(error)}`);
    }
  };

  const waiting = new Set<number>();
  // Serves timeouts, intervals and animation frames alike, because Node clears each of them by its
  // number.
  const stop = (id: number) => {
    waiting.delete(id);
    timers.clearTimeout(id);
  };
  const after = (call: () => void, delay = 0) => {
    // Node returns an object, while the app gets a plain number, as on a phone.
    const id = Number(
      timers.setTimeout(() => {
        // Removed before the call, so the set holds only timers that are still to fire.
        waiting.delete(id);
        run(call);
      }, delay),
    );
    waiting.add(id);
    return id;
  };
  const every = (call: () => void, delay?: number) => {
    // Node hands `call` to `run` at each tick, so one tick that throws does not end the interval.
    // The id stays in the set until it is cleared.
    const id = Number(timers.setInterval(run, delay, call));
    waiting.add(id);
    return id;
  };

  // Holds functions that make a module, not the modules. `callApp` asks for the module at each
  // call, and does nothing if the module or the method is unknown.
  const callable = new Map<string, () => Record<string, Run>>();
  const callApp = (module: string, method: string, ...args: unknown[]) =>
    run(() => {
      const held = callable.get(module)?.();
      held?.[method]?.(...args);
    });

  // The functions above use `node:timers` directly, so replacing the global ones does not make
  // them call themselves.
  Object.assign(globalThis, {
    setTimeout: (call: Run, delay?: number, ...args: unknown[]) => after(() => call(...args), delay),
    clearTimeout: stop,
    setInterval: (call: Run, delay?: number, ...args: unknown[]) => every(() => call(...args), delay),
    clearInterval: stop,
    // The app gets the time at which the frame runs, on the same clock as `nativePerformanceNow`.
    requestAnimationFrame: (call: Run) => after(() => call(now()), 16),
    cancelAnimationFrame: stop,
    nativePerformanceNow: now,
    TextEncoder: class {
      encode = (text = '') => Uint8Array.from(Buffer.from(text));
    },
    nativeLoggingHook: (text: string, level: number) => {
      // Level 1 ("log") is dropped, while level 2 is noted as "warning: …" and level 3 as "error:
      // …".
      if (level >= WARNING) problems.push(`${LEVELS[level]}: ${text}`);
    },
    HermesInternal: {
      getRuntimeProperties: () => ({}),
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      useEngineQueue: () => true,
      ttiReached() {},
      ttrcReached() {},
    },
    RN$Bridgeless: true,
    RN$useAlwaysAvailableJSErrorHandling: true,
    RN$isRuntimeReady: () => true,
    RN$hasHandledFatalException: () => false,
    RN$notifyOfFatalException() {},
    RN$inExceptionHandler: () => false,
    RN$registerExceptionListener() {},
    RN$registerCallableModule: (name: string, make: () => Record<string, Run>) => callable.set(name, make),
    RN$handleException: (error: unknown) => {
      problems.push(`exception: ${textOf(error)}`);
      return true;
    },
  });

  // A set may lose entries while it is walked, so `stop` can delete each id as it goes.
  return { run, after, now, callApp, stop: () => waiting.forEach(stop) };
}
