import type { FormRule } from '@tolvar/common-kit/forms';
import { LOCALES } from '../locales/keys';

export const baseLocale = LOCALES.accountDetails.offerCode;

export const OFFER_CODE_ID = {
  SKIP_BUTTON: 'oaa-offer-code-skip-button',
  INPUT: 'oaa-offer-code-input',
  TERMS_OF_USE: 'oaa-offer-code-terms-of-use',
  TERMS_OF_USE_TEXT: 'oaa-offer-code-terms-of-use-text',
  DESCRIPTION: 'oaa-offer-code-description',
  ERROR_MESSAGE_BOX: 'oaa-offer-code-error-message-box',
  ERROR_MESSAGE_TEXT: 'oaa-offer-code-error-message-text',
} as const;

export const offerCodeField = 'offerCode';

type OfferCodeValues = { [offerCodeField]: string };

export const validationSchema: FormRule<OfferCodeValues>[] = [
  {
    field: offerCodeField,
    test: ({ offerCode }) => Boolean(offerCode),
    message: baseLocale.errors.required,
  },
];

export const normalizeOfferCode = (text: string) => text.toUpperCase();
