// The database's browser protocol asks for what every browser and phone has.
global.XMLHttpRequest = require('xmlhttprequest-ssl').XMLHttpRequest;
global.__DEV__ = true;

// Only later versions of Node say, as browsers do, which language somebody speaks.
global.navigator ??= { language: 'en-GB' };

// A check of the framework for browsers; it fails where the app starts more than once.
global.__fbBatchedBridgeConfig = undefined;

// The database's library leaves a long timer behind when it ends. It must not keep the tests from ending.
const { setTimeout } = global;
global.setTimeout = (run, delay, ...rest) => {
  const timer = setTimeout(run, delay, ...rest);
  return delay >= 30_000 ? timer.unref() : timer;
};
