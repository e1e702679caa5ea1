import Constants from 'expo-constants';

export const readBuildSettings = (): Record<string, string> => ({
  ...Constants.expoConfig?.extra?.buildSettings,
});
