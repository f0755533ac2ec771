import { disableNetwork, enableNetwork } from 'firebase/firestore';
import { listenToConnection } from '../connection';
import { database } from './database';

let reconnecting: Promise<void> | undefined;
let count = 0;

export const countReconnections = () => count;

/**
 * Ends the library's pause between two attempts to reach the server, which grows to a minute. It cuts off all that is
 * being read. A caller whose request was cut off by a reconnection since `known`, the count before that request, is told
 * so and starts no other one.
 */
export async function reconnect(known = count): Promise<boolean> {
  const wasCutOff = count > known;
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
