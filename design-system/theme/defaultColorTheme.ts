import { lightColors } from './lightColors';
import { lightColors as lightPalette } from './palette/light';
import { sizes, surface, typography } from './tokens';
import type { FernlightTheme } from './types';

export const defaultColorTheme: FernlightTheme = {
  colors: { ...lightPalette },
  fdsColors: { ...lightColors },
  typography,
  surface,
  sizes,
};
