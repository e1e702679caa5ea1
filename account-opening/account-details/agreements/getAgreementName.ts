import { LOCALES, t, textOf } from '../../locales/keys';

const { agreements, legacyAgreements } = LOCALES.accountDetails;

/** The firm may offer an agreement that is newer than the app. Its own title says what it is. */
const getName = (names: object) => (type: string) =>
  textOf(names, type, t(agreements.agreementModalTitle));

export const getAgreementName = getName(agreements.types);
export const getLegacyAgreementName = getName(legacyAgreements.types);
