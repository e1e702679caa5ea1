export { AppModuleProvider, useAppModuleContext } from './appModule';
export {
  type CustomColours,
  type ThemeColours,
  ThemeContext,
  useTheme,
  useThemeContext,
} from './theme';
