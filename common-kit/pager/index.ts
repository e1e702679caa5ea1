export {
  AnimatedTabsDots,
  type AnimatedTabsDotsProps,
  areTabsDotsPropsEqual,
  TAB_DOTS_HEIGHT,
} from './AnimatedTabsDots';
export { Pager, type PagerHandle, type PagerProps } from './Pager';
