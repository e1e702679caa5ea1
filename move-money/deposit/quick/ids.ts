import { getDetailIds } from '../../components/detailIds';
import { getAmountIds } from '../amount/ids';

const baseId = 'edit-deposit';

export const EDIT_DEPOSIT = {
  BACK: `${baseId}-back`,
  SCROLL: `${baseId}-scroll`,
  DESCRIPTION: `${baseId}-description`,
  CONTINUE: `${baseId}-continue`,
  NEW_DEPOSIT: `${baseId}-new-deposit`,
  CARDS: {
    method: getDetailIds(`${baseId}-method`),
    account: getDetailIds(`${baseId}-account`),
    debitCard: {
      ...getDetailIds(`${baseId}-debit-card`),
      cardNumber: `${baseId}-debit-card-number`,
      expiryDate: `${baseId}-debit-card-expiry-date`,
    },
    amount: getDetailIds(`${baseId}-amount`),
    amountInput: getAmountIds(baseId),
  },
} as const;
