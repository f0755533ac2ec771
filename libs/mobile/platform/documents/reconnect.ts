import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { listenToConnection } from '../connection';
import { database } from '../firebase';

let reconnecting: Promise<void> | undefined;
let count = 0;

export const countReconnections = () => count;

/**
 * Ends the library's pause between two attempts to reach the server, which grows to a minute. It cuts off all that is
 * being read, so nobody does it who has only been cut off: whose read began after `known` reconnections.
 */
export async function reconnect(known = count): Promise<void> {
  if (count > known) return;
  reconnecting ??= disableNetwork(database)
    .then(() => enableNetwork(database))
    .finally(() => {
      count += 1;
      reconnecting = undefined;
    });
  await reconnecting;
}

// On phones the library does not notice by itself that the device has a connection again.
let wasConnected = true;
listenToConnection((isConnected) => {
  if (isConnected && !wasConnected) void reconnect();
  wasConnected = isConnected;
});
