import {
  addNetworkStateListener,
  getNetworkStateAsync,
  type NetworkState,
  NetworkStateType,
} from 'expo-network';

/** Reports whether the device is on cellular data: now, and whenever that may have changed. */
export function watchCellular(report: (isCellular: boolean) => void) {
  const reportState = ({ type }: NetworkState) => report(type === NetworkStateType.CELLULAR);
  addNetworkStateListener(reportState);
  getNetworkStateAsync().then(reportState, () => {});
}

/** Tells each time the device has a connection again after it had none. Returns the way to stop. */
export function listenToReconnect(listener: () => void): () => void {
  // Not known at first: the listener may have come while there was none.
  let wasConnected: boolean | undefined;
  const subscription = addNetworkStateListener(({ isConnected }) => {
    if (isConnected && !wasConnected) listener();
    wasConnected = isConnected;
  });
  return () => subscription.remove();
}
