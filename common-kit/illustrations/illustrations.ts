import * as accountPictures from './accountPictures';
import { createGlyph } from './createIllustration';
import * as pictures from './pictures';

/** A pair of scales. */
const SCALES =
  'M8 0h2v2h5.500v2h-0.700L18 10.500a3.2 2.5 0 0 1-6.4 0L13.6 4H10v11h3.500v2h-9v-2H8V4H4.400l2 6.500a3.2 2.5 0 0 1-6.4 0L3.2 4H2.500V2H8zM3.2 6.300L1.9 10.500h2.600zM14.8 6.300l-1.3 4.200h2.600z';

/** A person, and a plus. */
const NEW_PERSON =
  'M9 0a4.5 4.5 0 1 1 0 9a4.5 4.5 0 0 1 0-9zM9 11c5 0 9 2.2 9 5.500V20H0v-3.500C0 13.2 4 11 9 11zM19 3h2v3h3v2h-3v3h-2V8h-3V6h3z';

/** Every picture of the app, once for each theme. */
export const illustrations = {
  ...pictures,
  ...accountPictures,
  legal: createGlyph([18, 17], SCALES),
  newAccount: createGlyph([24, 20], NEW_PERSON),
};

export type IllustrationName = keyof typeof illustrations;
