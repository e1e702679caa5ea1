import { createContext, useContext, useMemo } from 'react';
import { type AppTheme, useAppTheme } from '../theme/appTheme';

export type ThemeColours = Partial<AppTheme['colors']>;

type CustomColours = {
  customDarkThemeColors: ThemeColours;
  customLightThemeColors: ThemeColours;
};

/** Colours that a line of business puts in place of the app's own. */
export const ThemeContext = createContext<CustomColours>({
  customDarkThemeColors: {},
  customLightThemeColors: {},
});

export const useThemeContext = () => useContext(ThemeContext);

export function useTheme(): AppTheme {
  const { dark, colors } = useAppTheme();
  const { customDarkThemeColors, customLightThemeColors } = useThemeContext();
  const custom = dark ? customDarkThemeColors : customLightThemeColors;
  return useMemo(() => ({ dark, colors: { ...colors, ...custom } }), [dark, colors, custom]);
}
