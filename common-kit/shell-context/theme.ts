import { createContext, useContext } from 'react';
import { type AppTheme, useAppTheme } from '../theme/appTheme';

export type ThemeColours = Partial<AppTheme['colors']>;

/** Colours that a line of business puts in place of the app's own. */
export const ThemeContext = createContext<ThemeColours>({});

export function useTheme() {
  const colours = useContext(ThemeContext);
  const { colors } = useAppTheme();
  return { ...colors, ...colours };
}
