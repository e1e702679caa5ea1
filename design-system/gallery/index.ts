import type { ComponentType } from 'react';

/** Every component in each of its states, for developers. No release carries it. */
export const galleryPages: Record<string, () => Promise<ComponentType>> = {
  'address-search': async () => (await import('./address-search')).AddressSearchPage,
  badge: async () => (await import('./badge')).BadgePage,
  button: async () => (await import('./button')).ButtonPage,
  chips: async () => (await import('./chips')).ChipsPage,
  choices: async () => (await import('./choices')).ChoicesPage,
  'country-picker': async () => (await import('./country-picker')).CountryPickerPage,
  'currency-input': async () => (await import('./currency-input')).CurrencyInputPage,
  'date-picker-input': async () => (await import('./date-picker-input')).DatePickerInputPage,
  dates: async () => (await import('./dates')).DatesPage,
  display: async () => (await import('./display')).DisplayPage,
  divider: async () => (await import('./divider')).DividerPage,
  dropdown: async () => (await import('./dropdown')).DropdownPage,
  'grouped-input': async () => (await import('./grouped-input')).GroupedInputPage,
  icon: async () => (await import('./icon')).IconPage,
  input: async () => (await import('./input')).InputPage,
  'masked-input': async () => (await import('./masked-input')).MaskedInputPage,
  navigation: async () => (await import('./navigation')).NavigationPage,
  'number-input': async () => (await import('./number-input')).NumberInputPage,
  overlays: async () => (await import('./overlays')).OverlaysPage,
  pages: async () => (await import('./pages')).PagesPage,
  picker: async () => (await import('./picker')).PickerPage,
  search: async () => (await import('./search')).SearchPage,
  'text-area': async () => (await import('./text-area')).TextAreaPage,
  typography: async () => (await import('./typography')).TypographyPage,
};
