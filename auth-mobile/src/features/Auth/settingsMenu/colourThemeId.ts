export const COLOUR_THEME_ID = {
  DRAWER: 'colour-theme-drawer',
  OPTION: 'colour-theme-option',
  OPTION_LABEL: 'colour-theme-option-label',
  OPTION_RADIO_BUTTON: 'colour-theme-option-radio-button',
} as const;
