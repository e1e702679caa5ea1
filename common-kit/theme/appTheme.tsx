import { defaultContextValues, type Palette, useFernlightProvider } from '@tolvar/design-system';
import { IS_IOS } from '@tolvar/platform/os';
import { createContext, type ReactNode, useContext, useMemo } from 'react';

const toAppTheme = (palette: Palette, isDark: boolean) => {
  const { grey, green, misc } = palette;
  const roles = {
    background: grey.lvl1,
    backgroundHighlighted: isDark ? grey.lvl3 : grey.lvl2,
    primary: green.lvl4,
    link: green.lvl5,
    text: grey.lvl7,
    textSecondary: grey.lvl6,
    textDisabled: grey.lvl4,
    border: grey.lvl4,
    divider: grey.lvl4,
    shadow: IS_IOS ? grey.lvl4 : misc.lvl1,
  };
  return { dark: isDark, colors: { ...roles, ...palette } };
};

export type AppTheme = ReturnType<typeof toAppTheme>;

const AppThemeContext = createContext(toAppTheme(defaultContextValues.theme.colors, false));

/** The colours of the active Fernlight palette, with names for what they are used for. */
export function AppThemeContextProvider({ children }: { children: ReactNode }) {
  const { theme, isDarkMode } = useFernlightProvider();
  const value = useMemo(() => toAppTheme(theme.colors, isDarkMode), [theme.colors, isDarkMode]);
  return <AppThemeContext.Provider value={value}>{children}</AppThemeContext.Provider>;
}

export const useAppTheme = () => useContext(AppThemeContext);

export const useThemedStyles = <Styles,>(create: (theme: AppTheme) => Styles) =>
  create(useAppTheme());
