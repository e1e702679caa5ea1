import type { ComponentType } from 'react';
import type { FdsColors } from './lightColors';
import type { Palette } from './palette/light';
import type { sizes, surface, typography } from './tokens';

/** What every style function gets. */
export type FernlightTheme = {
  /** The palette of older screens; no custom theme changes it. */
  colors: Palette;
  fdsColors: FdsColors;
  typography: typeof typography;
  surface: typeof surface;
  sizes: typeof sizes;
};

export type ThemeEntry = {
  colorTokens: { lightColors: FdsColors; darkColors: FdsColors };
  typographyTokens: typeof typography;
  surfaceTokens: typeof surface;
  sizeTokens: typeof sizes;
};

export type DrawingProps = { width?: number; height?: number; fill?: string; testID?: string };

export type IconMap = Record<string, ComponentType<DrawingProps>>;

/** Gives the properties that carry a test id, for an app that finds its elements in another way. */
export type TestingMapper = (id: string, index?: number) => Record<string, string>;

export type FernlightContextValue = {
  theme: FernlightTheme;
  isDarkMode: boolean;
  setDarkMode: (isDark: boolean) => void;
  icons: IconMap;
  testingMapper?: TestingMapper;
  registerCustomTheme: (name: string, entry: ThemeEntry) => void;
  clearCustomTheme: (name: string) => void;
  setActiveTheme: (name: string) => void;
};
