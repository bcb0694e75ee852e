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
