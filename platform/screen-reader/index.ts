/** Leads a screen reader to a view of text, which it then reads. */
export { readAloud } from './screenReader';
export { asSlider, type Spoken } from './slider';
