import { setBackgroundColorAsync } from 'expo-system-ui';

/** What shows behind the screens while they move or the keyboard opens. */
export const setAppBackground = (color: string) =>
  void setBackgroundColorAsync(color).catch(() => undefined);
