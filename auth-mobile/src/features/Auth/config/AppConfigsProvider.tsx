import { CustomHeaders } from '@tolvar/common-kit/request-headers';
import { createContext, type ReactNode, useContext, useLayoutEffect } from 'react';
import { type AppConfigs, AppConfigsContext } from './appConfigs';
import { authApiClient } from './authApiClient';

type ClientSettings = Pick<AppConfigs, 'apiBaseUrl' | 'installationUUID'>;

const DepthContext = createContext(0);
const settingsByDepth = new Map<number, ClientSettings>();

type AppConfigsProviderProps = { value: AppConfigs; children?: ReactNode };

export function AppConfigsProvider({ value, children }: AppConfigsProviderProps) {
  const depth = useContext(DepthContext) + 1;
  const { apiBaseUrl, installationUUID } = value;

  // A layout effect, so that the client is ready before a screen below sends its first request.
  useLayoutEffect(() => {
    settingsByDepth.set(depth, { apiBaseUrl, installationUUID });
    pointClientByInnermost();
    return () => {
      settingsByDepth.delete(depth);
      pointClientByInnermost();
    };
  }, [depth, apiBaseUrl, installationUUID]);

  return (
    <DepthContext.Provider value={depth}>
      <AppConfigsContext.Provider value={value}>{children}</AppConfigsContext.Provider>
    </DepthContext.Provider>
  );
}

// Effects run from the inside out: without this the host's address would win over the environment
// that a developer has chosen below it.
function pointClientByInnermost() {
  for (const depth of [...settingsByDepth.keys()].sort((a, b) => a - b)) {
    const { apiBaseUrl, installationUUID } = settingsByDepth.get(depth) ?? {};
    authApiClient.defaults.baseURL = apiBaseUrl;
    if (installationUUID) {
      authApiClient.defaults.headers.common[CustomHeaders.InstallationUUID] = installationUUID;
    }
  }
}
