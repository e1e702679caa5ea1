/**
 * `readAloud` leads a screen reader to a view of text, which it then reads. `startFrom` leads it to the
 * first title in sight unless something else has the focus, and tells whether there was either.
 * `onAction` hears of the next key or press.
 */
export { onAction, readAloud, startFrom } from './screenReader';
export { asSlider, type Spoken } from './slider';
