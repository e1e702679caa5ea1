export type SharedText = { message: string; title: string };

/** Lets the client send a text with another app. That they send nothing is no failure. */
export { shareText } from './share';
