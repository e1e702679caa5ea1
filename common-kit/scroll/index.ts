export { AnimatedShadowFlatList } from './AnimatedShadowFlatList';
export { AnimatedShadowScrollView } from './AnimatedShadowScrollView';
export { AnimatedShadowSectionList } from './AnimatedShadowSectionList';
export { Fade } from './Fade';
export { ShadowBox, ShadowBoxType, useShadowBox } from './ShadowBox';
export { useReachedEnd } from './useReachedEnd';
export { useShadowController } from './useShadowController';
