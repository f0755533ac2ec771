import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { listenToConnection } from '../connection';
import { database } from '../firebase';

let reconnecting: Promise<void> | undefined;

/** Ends the library's pause between two attempts to reach the server, which grows to a minute. */
export const reconnect = () =>
  (reconnecting ??= disableNetwork(database)
    .then(() => enableNetwork(database))
    .finally(() => (reconnecting = undefined)));

// On phones the library does not notice by itself that the device has a connection again.
let wasConnected = true;
listenToConnection((isConnected) => {
  if (isConnected && !wasConnected) void reconnect();
  wasConnected = isConnected;
});
