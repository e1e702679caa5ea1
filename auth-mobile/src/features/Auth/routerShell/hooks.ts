import { BiometricAuth } from '@tolvar/platform/biometrics';
import { useContext, useEffect } from 'react';
import { AppConfigsContext } from '../config/appConfigs';
import { AppLifecycle } from '../session/AppLifecycle';

export function useAppStateChange(handler: (state: string) => void) {
  useEffect(() => {
    const subscription = AppLifecycle.addEventListener('change', handler);
    return () => subscription.remove();
  }, [handler]);
}

/** The biometric module has a monitoring log of its own. */
export function useBiometricsDatadogLogger() {
  const { datadogLoggerEnabled, installationUUID } = useContext(AppConfigsContext);
  useEffect(() => {
    if (!datadogLoggerEnabled) return;
    BiometricAuth.enableDataDogLogger();
    BiometricAuth.setCustomProps({ install_id: installationUUID ?? '' });
  }, [datadogLoggerEnabled, installationUUID]);
}
