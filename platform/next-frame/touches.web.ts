export { onAction as onTouch } from '../screen-reader/screenReader';

/** The document itself hears of every key and finger. */
export const touchListeners = {};
