export { AnimatedTabsDots, areTabsDotsPropsEqual, TAB_DOTS_HEIGHT } from './AnimatedTabsDots';
export { OuterPager, Pager, type PagerHandle } from './Pager';
