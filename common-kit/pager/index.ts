export {
  AnimatedTabsDots,
  type AnimatedTabsDotsProps,
  areTabsDotsPropsEqual,
  TAB_DOTS_HEIGHT,
} from './AnimatedTabsDots';
export { OuterPager, Pager, type PagerHandle, type PagerProps } from './Pager';
