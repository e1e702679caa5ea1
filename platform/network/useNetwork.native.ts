import { useNetInfo } from '@react-native-community/netinfo';

/** What isn't known yet, as right after the start, counts as online. */
export function useNetwork() {
  const { isConnected, isInternetReachable } = useNetInfo();
  return { isOffline: isConnected === false || isInternetReachable === false };
}
