import { selectGMPKey } from '@tolvar/auth-mobile';
import { navigationRef, selectTheme } from '@tolvar/common-kit';
import { onUnclaimedBack } from '@tolvar/platform/back';
import { listenToControlKeys } from '@tolvar/platform/control-keys';
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { APPLICATION_LEVEL_GA_PARAMS } from '../analytics/params';
import { useAppInterfaceStyle, useNavigationTheme } from '../navigation/theme';
import { useServices } from './useServices';

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** What the root component hands to the providers around every screen. */
export function useApp() {
  const { appConfig, onNavigationStateChange, onNavigationReady } = useServices();
  const userId = useSelector(selectGMPKey) ?? '';
  const inAppBrowserConfig = useMemo(() => ({ userId, ...APPLICATION_LEVEL_GA_PARAMS }), [userId]);
  useEffect(() => onUnclaimedBack(goBack), []);
  useEffect(listenToControlKeys, []);
  return {
    appConfig,
    inAppBrowserConfig,
    navigationRef,
    navigationTheme: useNavigationTheme(),
    appTheme: useSelector(selectTheme),
    onNavigationReady,
    onNavigationStateChange,
    ...useAppInterfaceStyle(),
  };
}
