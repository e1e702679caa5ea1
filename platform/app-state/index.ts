import { AppState, type AppStateStatus } from 'react-native';

/** "active" while the app is in front, "background" behind others. */
export function onAppState(handler: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', handler);
  return () => subscription.remove();
}
