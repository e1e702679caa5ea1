import { addEventListener } from '@react-native-community/netinfo';

/** Calls back with whether there is no connection at all: at once, and each time that it changes. */
export const onConnection = (handler: (isDisconnected: boolean) => void) =>
  addEventListener(({ isConnected }) => handler(isConnected === false));
