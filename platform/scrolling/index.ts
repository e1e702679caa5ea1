export { RefreshControl, useScrollEnds } from './scrolling';

/** Without it a browser reports the first and the last scroll alone. */
export const SCROLL_EVENT_THROTTLE = 16;
