/**
 * Around what slides up over the page. In a browser it is a dialog, which takes the focus itself: there
 * the title of a sheet comes after its content, and who began at the title would miss the rest.
 */
export { SheetFrame } from './SheetFrame';
