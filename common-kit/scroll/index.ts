export { AnimatedShadowFlatList } from './AnimatedShadowFlatList';
export { AnimatedShadowScrollView } from './AnimatedShadowScrollView';
export { AnimatedShadowSectionList } from './AnimatedShadowSectionList';
export { ShadowBox, ShadowBoxType, useShadowBox } from './ShadowBox';
export { useShadowController } from './useShadowController';
