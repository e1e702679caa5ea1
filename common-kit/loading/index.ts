export { Freeze } from './Freeze';
export { type HighlightEntry, HighlightText } from './HighlightText';
export { LoadFailure } from './LoadFailure';
export { LoadingView } from './LoadingView';
export { loadAhead, onceLoaded, onFirstUse } from './onFirstUse';
export { ProgressLoading, type ProgressLoadingProps } from './ProgressLoading';
export { SpinnerBox } from './SpinnerBox';
