export const COLOUR_THEME_ID = {
  DRAWER: 'colour-theme-drawer',
  OPTION: 'colour-theme-option',
} as const;
