import * as accountPictures from './accountPictures';
import * as assetPictures from './assetPictures';
import * as contactPictures from './contactPictures';
import { createGlyph } from './createIllustration';
import * as moneyPictures from './moneyPictures';
import * as pendingPictures from './pendingPictures';
import * as pictures from './pictures';

const BRIEFCASE =
  'M5 3.5V2a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v1.5h3a2 2 0 0 1 2 2V15a2 2 0 0 1-2 2H2a2 2 0 0 1-2-2V5.5a2 2 0 0 1 2-2zM7 2v1.5h4V2zM2 5.5V15h14V5.5z';

/** A person, and a plus in a circle. */
const NEW_PERSON =
  'M8.5 0a4.5 4.5 0 1 1 0 9a4.5 4.5 0 0 1 0-9zM0 20v-3.5C0 13 4 11 8.5 11H11.02A7.6 7.6 0 0 0 13.33 20zM18 8a6 6 0 1 1 0 12a6 6 0 0 1 0-12zM17.25 11v2.25H15v1.5h2.25V17h1.5v-2.25H21v-1.5h-2.25V11z';

/** Every picture of the app, once for each theme. */
export const illustrations = {
  ...pictures,
  ...accountPictures,
  ...assetPictures,
  ...contactPictures,
  ...moneyPictures,
  ...pendingPictures,
  legal: createGlyph([18, 17], BRIEFCASE),
  newAccount: createGlyph([24, 20], NEW_PERSON),
};

export type IllustrationName = keyof typeof illustrations;
