/**
 * `readAloud` leads a screen reader to a view of text, which it then reads. `startFrom` leads it to the
 * first title in sight unless something else has the focus, and tells whether to look no further.
 * `findPlace` is the control that has the focus. `onAction` hears of the next key or press.
 * `asChosen` tells of a button whether it is chosen. `useWindowName` calls what has opened over the
 * page by its title, or else by what has opened it.
 */
export { asChosen, findPlace, onAction, readAloud, startFrom } from './screenReader';
export { asSlider, type Spoken } from './slider';
export { useWindowName } from './windowName';
