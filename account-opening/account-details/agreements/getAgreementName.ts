import { LOCALES } from '../../locales/keys';

const names = new Map<string, string>(Object.entries(LOCALES.accountDetails.agreements.types));

/** The firm may offer an agreement that is newer than the app. Its own title says what it is. */
export const getAgreementName = (t: (key: string) => string, type: string) =>
  t(names.get(type) ?? LOCALES.accountDetails.agreements.agreementModalTitle);
