export { OaaHeader, type OaaHeaderProps } from './OaaHeader';
export { OaaHeaderControls } from './OaaHeaderControls';
export { ProgressBar } from './ProgressBar';
export type { Section } from './sections';
export { amplitudeFeatureFlags, type StepperMenuConfig } from './useStepperMenuConfig';
