import { createContext, useContext } from 'react';
import { defaultColorTheme } from './defaultColorTheme';
import type { FernlightContextValue } from './types';

const doNothing = () => {};

export const defaultContextValues = { theme: { ...defaultColorTheme } };

/** What a component outside any provider reads. */
export const initialContextValue: FernlightContextValue = {
  ...defaultContextValues,
  isDarkMode: false,
  icons: {},
  setDarkMode: doNothing,
  registerCustomTheme: doNothing,
  clearCustomTheme: doNothing,
  setActiveTheme: doNothing,
};

export const FernlightContext = createContext(initialContextValue);

export const useFernlightProvider = () => useContext(FernlightContext);
