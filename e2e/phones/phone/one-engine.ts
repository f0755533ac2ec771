import * as worklets from 'react-native-worklets';

type Factory = (...args: [unknown, unknown, unknown, unknown, { exports: unknown }, ...unknown[]]) => void;
type Define = (factory: Factory, id: number, dependencies: number[]) => void;

const env: { JEST_WORKER_ID?: string } = {};

/** Changes to modules of the app's script. Each key is a piece of code that only the module to change contains. */
const CHANGED: Record<string, (factory: Factory) => Factory> = {
  // The worklets library, which passes functions from one engine to the other
  'globalThis._ALWAYS_FALSE':
    () =>
    (...args) =>
      void (args[4].exports = worklets),
  // The library for animations, which uses a single engine if it believes that Jest runs it
  'IS_JEST = !!process.env.JEST_WORKER_ID':
    (factory) =>
    (...args) => {
      env.JEST_WORKER_ID = '1';
      factory(...args);
      delete env.JEST_WORKER_ID;
    },
};

/**
 * On phones, animations run in a second engine. These phones have only one, as browsers do. So this replaces the
 * app's modules for two engines by the vendor's modules for browsers.
 */
export function animateOnOneEngine() {
  let define: Define;
  const replacing: Define = (factory, ...rest) => {
    const text = factory.toString();
    const [, change] = Object.entries(CHANGED).find(([mark]) => text.includes(mark)) ?? [];
    define(change?.(factory) ?? factory, ...rest);
  };
  Object.defineProperty(globalThis, '__d', { get: () => replacing, set: (own) => (define = own) });
  Object.assign(globalThis, { process: { env } });
}
