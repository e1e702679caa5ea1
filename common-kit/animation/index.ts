export type { AnimationHandle, AnimationSource } from '@tolvar/platform/animation';
export { toDarkAnimation } from './recolour';
export { ThemedAnimationView } from './ThemedAnimationView';
export { type AnimationFile, useThemedLottie } from './useThemedLottie';
