import { DialogProvider } from '@tolvar/common-kit';
import { AppModuleProvider } from '@tolvar/common-kit/shell-context';
import { PopUpLayer } from '@tolvar/design-system';
import { type ComponentType, useState } from 'react';
import { ThemeManager } from '../registries/themeManager';
import { ThemeProvider } from './ThemeProvider';

/**
 * Wraps a component that a line of business registers in its providers. Keep the result for as long
 * as it is shown: another call makes a new component, which would mount all its screens again.
 */
export const withProviders = (appModule: string, Component: ComponentType) =>
  function ModuleProviders() {
    const [theme] = useState(() => ThemeManager.getByAppModule(appModule));
    return (
      <AppModuleProvider appModule={appModule}>
        <ThemeProvider {...theme}>
          <PopUpLayer>
            <DialogProvider>
              <Component />
            </DialogProvider>
          </PopUpLayer>
        </ThemeProvider>
      </AppModuleProvider>
    );
  };
