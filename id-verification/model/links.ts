import { links } from '@tolvar/app';

export const idVerificationLinks = { privacyBrimvelUrl: links.privacyBrimvelUrl };
