export { ColourThemeDrawer } from './ColourThemeDrawer';
export { OaaHeader, type OaaHeaderProps } from './OaaHeader';
export { OAA_HEADER_ID, OaaHeaderControls } from './OaaHeaderControls';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
export type { Section } from './sections';
export { amplitudeFeatureFlags } from './useStepperMenuConfig';
