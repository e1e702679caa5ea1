import { LOCALES } from '../../locales/keys';

const { agreements, legacyAgreements } = LOCALES.accountDetails;

/** The firm may offer an agreement that is newer than the app. Its own title says what it is. */
const getName = (names: Record<string, string>) => (t: (key: string) => string, type: string) =>
  t(Object.hasOwn(names, type) ? (names[type] ?? '') : agreements.agreementModalTitle);

export const getAgreementName = getName(agreements.types);
export const getLegacyAgreementName = getName(legacyAgreements.types);
