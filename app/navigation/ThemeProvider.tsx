import { AppThemeContextProvider, selectAppColorScheme, Theme } from '@tolvar/common-kit';
import { ThemeContext } from '@tolvar/common-kit/shell-context';
import { FernlightProvider, useFernlightProvider } from '@tolvar/design-system';
import { type ReactNode, useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { ModuleTheme } from '../registries/themeManager';

const NONE = {};

type Props = ModuleTheme & { children: ReactNode };

export function ThemeProvider({ children, appThemesColors, externalIcons, testingMapper }: Props) {
  const dark = appThemesColors?.dark?.colors ?? NONE;
  const light = appThemesColors?.light?.colors ?? NONE;
  const custom = useMemo(
    () => ({ customDarkThemeColors: dark, customLightThemeColors: light }),
    [dark, light],
  );
  const scheme = useSelector(selectAppColorScheme);
  return (
    <FernlightProvider
      initialTheme={scheme}
      externalIcons={externalIcons}
      testingMapper={testingMapper}
    >
      <ThemeContext.Provider value={custom}>
        <AppThemeContextProvider>
          <ThemeHandler>{children}</ThemeHandler>
        </AppThemeContextProvider>
      </ThemeContext.Provider>
    </FernlightProvider>
  );
}

function ThemeHandler({ children }: { children: ReactNode }) {
  const scheme = useSelector(selectAppColorScheme);
  const { setDarkMode } = useFernlightProvider();
  useEffect(() => setDarkMode(scheme === Theme.Dark), [scheme, setDarkMode]);
  return children;
}
