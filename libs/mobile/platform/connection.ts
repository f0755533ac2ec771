import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

/** Says whether the device has a connection: soon after this call, then at each change. */
export function listenToConnection(listener: (isConnected: boolean) => void): () => void {
  const tell = ({ isConnected = true }: NetworkState) => listener(isConnected);
  let isCurrentWanted = true;
  const subscription = addNetworkStateListener((state) => {
    isCurrentWanted = false;
    tell(state);
  });
  void getNetworkStateAsync().then((state) => isCurrentWanted && tell(state));
  return () => {
    isCurrentWanted = false;
    subscription.remove();
  };
}
