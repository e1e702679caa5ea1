/** A copy that belongs to the app: remove it after use. */
export type PickedFile = {
  uri: string;
  name: string;
  /** "" where the phone doesn't know it. */
  type: string;
  /** In bytes, 0 where the phone doesn't know it. */
  size: number;
};

// A browser opens a chooser only within seconds of a press, so nothing slow may stand before it.
export { pickDocument, pickPhoto } from './pickers';
