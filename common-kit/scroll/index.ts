export { AnimatedShadowFlatList, type AnimatedShadowFlatListProps } from './AnimatedShadowFlatList';
export {
  AnimatedShadowScrollView,
  type AnimatedShadowScrollViewProps,
} from './AnimatedShadowScrollView';
export {
  AnimatedShadowSectionList,
  type AnimatedShadowSectionListProps,
} from './AnimatedShadowSectionList';
export { ShadowBox, type ShadowBoxProps, ShadowBoxType, useShadowBox } from './ShadowBox';
export { useShadowController } from './useShadowController';
