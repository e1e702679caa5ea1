export { List, type ListProps } from './List';
export { type Page, PageContext, ScrollPage } from './ScrollPage';
