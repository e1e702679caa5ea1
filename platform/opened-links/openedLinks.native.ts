import { Linking } from 'react-native';

export const getStartAddress = () => Linking.getInitialURL();

export function onAddress(handler: (address: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => handler(url));
  return () => subscription.remove();
}
