export const drawers = {
  colourTheme: {
    title: 'Colour theme',
    themeVariants: { light: 'Light', dark: 'Dark', system: 'System' },
  },
};
