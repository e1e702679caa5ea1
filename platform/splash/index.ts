import * as SplashScreen from 'expo-splash-screen';

/** Up from the start of the app until a screen can be shown. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () => void SplashScreen.hideAsync().catch(() => undefined);
