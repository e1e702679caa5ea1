import { getDetailIds } from '../../components/detailIds';
import { getAmountIds } from '../amount/ids';

const baseId = 'confirm-deposit';

export const CONFIRM_DEPOSIT = {
  BACK: `${baseId}-back`,
  SCROLL: `${baseId}-scroll`,
  DESCRIPTION: `${baseId}-description`,
  CONTINUE: `${baseId}-continue`,
  EDIT_DETAILS: `${baseId}-edit-details`,
  ERROR: `${baseId}-request-error`,
  CARDS: {
    method: getDetailIds(`${baseId}-method`),
    account: getDetailIds(`${baseId}-account`),
    debitCard: getDetailIds(`${baseId}debit-card`),
    amount: getDetailIds(`${baseId}-amount`),
    amountInput: getAmountIds(baseId),
  },
} as const;
