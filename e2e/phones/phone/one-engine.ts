import * as worklets from 'react-native-worklets';

type Factory = (...args: [unknown, unknown, unknown, unknown, { exports: unknown }, ...unknown[]]) => void;
type Define = (factory: Factory, id: number, dependencies: number[]) => void;

const env: { JEST_WORKER_ID?: string } = {};

/** What is different with one engine, by what stands in one module of the app alone. */
const CHANGED: Record<string, (factory: Factory) => Factory> = {
  // The library that passes functions from engine to engine
  'globalThis._ALWAYS_FALSE':
    () =>
    (...args) =>
      void (args[4].exports = worklets),
  // The one for animations, which asks here whether there is only one
  'IS_JEST = !!process.env.JEST_WORKER_ID':
    (factory) =>
    (...args) => {
      env.JEST_WORKER_ID = '1';
      factory(...args);
      delete env.JEST_WORKER_ID;
    },
};

/**
 * On phones animations run on an engine of their own. There is one here, for which the vendor has other
 * files, those for browsers: they take the place of the ones in the app.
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
