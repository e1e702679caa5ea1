export { AppModuleProvider, useAppModuleContext } from './appModule';
export { type ThemeColours, ThemeContext, useTheme } from './theme';
