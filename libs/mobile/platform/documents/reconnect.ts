import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { listenToConnection } from '../connection';
import { database } from './database';

let reconnecting: Promise<void> | undefined;
let count = 0;

export const countReconnections = () => count;

/**
 * Ends the library's pause between two attempts to reach the server, which grows to a minute. This also cuts off all
 * reads in progress. `countBefore` is `countReconnections()` from before the caller's read: if another reconnection has
 * cut that read off, this starts no new one and returns true.
 */
export async function reconnect(countBefore = count): Promise<boolean> {
  const wasCutOff = count > countBefore;
  if (!wasCutOff && !reconnecting) {
    count += 1;
    reconnecting = disableNetwork(database)
      .then(() => enableNetwork(database))
      .finally(() => (reconnecting = undefined));
  }
  await reconnecting;
  return wasCutOff;
}

// On phones the library does not notice by itself that the device has a connection again.
let wasConnected = true;
listenToConnection((isConnected) => {
  if (isConnected && !wasConnected) void reconnect();
  wasConnected = isConnected;
});
