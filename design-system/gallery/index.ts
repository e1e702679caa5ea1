import type { ComponentType } from 'react';

/** Every component in each of its states, for developers. No release carries it. */
export const galleryPages: Record<string, () => Promise<ComponentType>> = {
  badge: async () => (await import('./badge')).BadgePage,
  button: async () => (await import('./button')).ButtonPage,
  chips: async () => (await import('./chips')).ChipsPage,
  choices: async () => (await import('./choices')).ChoicesPage,
  dates: async () => (await import('./dates')).DatesPage,
  display: async () => (await import('./display')).DisplayPage,
  divider: async () => (await import('./divider')).DividerPage,
  icon: async () => (await import('./icon')).IconPage,
  input: async () => (await import('./input')).InputPage,
  navigation: async () => (await import('./navigation')).NavigationPage,
  overlays: async () => (await import('./overlays')).OverlaysPage,
  picker: async () => (await import('./picker')).PickerPage,
  typography: async () => (await import('./typography')).TypographyPage,
};
