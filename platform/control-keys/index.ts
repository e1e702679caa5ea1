/**
 * Gives the controls that the app draws the keys of a browser's own: Space presses, Enter follows a
 * link, and the arrows go from choice to choice. What Tab reaches comes out from under what floats
 * over it. The function that it returns ends that.
 */
export { listenToControlKeys } from './controlKeys';
