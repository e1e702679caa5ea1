import { StackActions } from '@react-navigation/native';
import { selectIsAuthenticated } from '@tolvar/auth-mobile';
import { navigate, navigationRef, useConstCallback } from '@tolvar/common-kit';
import { getStartAddress, onAddress } from '@tolvar/platform/opened-links';
import { useEffect } from 'react';
import type { ParseResult } from '../model/ParseResult';
import { EntryRoute, getModuleRoute, ProdRoute } from '../model/routes';
import { useLogout } from '../services/useLogout';
import { store } from '../store/store';
import { setShouldNavigateToGetStarted } from '../store/welcome';
import { DeepLinking, onPendingLink, openLink } from './DeepLinking';

/** The signed-in app is there once its root has its own screens. */
function isAppStackShown() {
  const [first] = navigationRef.isReady() ? (navigationRef.getRootState()?.routes ?? []) : [];
  return first?.state?.routes.some(({ name }) => name === ProdRoute.Root) ?? false;
}

function open({ stack, lob, screenName, params }: ParseResult) {
  DeepLinking.clearPendingNavigation();
  navigate(navigationRef, getModuleRoute(stack, lob), { screen: screenName, params });
}

/** Opens links from outside: at once when the client is signed in, else after he has signed in. */
export function useDeepLinkingListener() {
  const { logout } = useLogout();

  const onLink = useConstCallback(() => {
    const result = DeepLinking.parse();
    if (!result || !store) return;
    const isSignedIn = selectIsAuthenticated(store.getState());

    if (result.isDefaultLOBAndScreenNameEqual(ProdRoute.WelcomeGetStarted)) {
      if (isSignedIn) logout();
      store.dispatch(setShouldNavigateToGetStarted(true));
      DeepLinking.clearPendingNavigation();
      // The welcome screens are gone once the client has been past them, so they take the root's place.
      navigationRef.dispatch(StackActions.replace(EntryRoute.Welcome));
    } else if (isAppStackShown()) {
      open(result);
    }
  });

  useEffect(() => {
    const subscriptions = [onPendingLink(onLink), onAddress(openLink)];
    getStartAddress().then(
      (address) => address && openLink(address),
      () => undefined,
    );
    // What came while the client was signed out waits here for the app's own screens.
    const unsubscribe = navigationRef.addListener('state', () => {
      if (DeepLinking.hasPendingNavigation() && isAppStackShown()) onLink();
    });
    return () => {
      for (const end of [...subscriptions, unsubscribe]) end();
    };
  }, [onLink]);
}
