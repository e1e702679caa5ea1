export { AppModuleProvider, useAppModuleContext } from './appModule';
export { type ThemeColours, ThemeContext, useTheme, useThemeContext } from './theme';
