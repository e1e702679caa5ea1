export { type HighlightEntry, HighlightText, type HighlightTextProps } from './HighlightText';
export { LoadingView, type LoadingViewProps } from './LoadingView';
export { SpinnerBox, type SpinnerBoxProps } from './SpinnerBox';
