// The database's library needs these two, which every browser and phone has.
global.XMLHttpRequest = require('xmlhttprequest-ssl').XMLHttpRequest;
global.__DEV__ = true;

// Browsers tell the user's language. Node does so only since version 21.
global.navigator ??= { language: 'en-GB' };

// In browsers, Expo defines this once to report wrong imports. A second start of the app would fail at that.
global.__fbBatchedBridgeConfig = undefined;

// The database's library leaves a long timer behind when it ends. It must not keep the tests from ending.
const { setTimeout } = global;
global.setTimeout = (run, delay, ...rest) => {
  const timer = setTimeout(run, delay, ...rest);
  return delay >= 30_000 ? timer.unref() : timer;
};
