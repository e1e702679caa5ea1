import type { InstantDepositMethod } from '../model/constants';

/** The subcategory of each way of depositing. */
export const GA_PAYMENT_METHODS: Record<InstantDepositMethod, string> = {
  visaDirect: 'visa_debit',
  interac: 'interac',
  billPayment: 'bill_payment',
  pad: 'pad',
};
