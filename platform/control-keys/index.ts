/**
 * Gives the controls that the app draws the keys of a browser's own: Space presses, and the arrows
 * go from choice to choice. What it returns ends that.
 */
export { listenToControlKeys } from './controlKeys';
