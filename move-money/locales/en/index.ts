import { billPayment } from './billPayment';
import { common } from './common';
import { depositComplete } from './depositComplete';
import { depositMethod } from './depositMethod';
import { fundingAccountSelection } from './fundingAccountSelection';
import { cardsOptions, confirmDeposit, depositAmount, editDepositAmount } from './instantDeposit';
import { eTransferConfirmation, eTransferStatus, interacDialogs } from './interac';
import { modals } from './modals';
import { depositHistoryDetail, moneyHistory, preAuthorizedDepositHistory } from './moneyHistory';
import { moveMoneyOptions } from './moveMoneyOptions';
import * as preAuthorized from './preAuthorized';
import { reviewWithdraw, withdraw, withdrawAmount, withdrawFHSA } from './withdraw';

export const en = {
  billPayment,
  cardsOptions,
  common,
  confirmDeposit,
  depositAmount,
  editDepositAmount,
  ...preAuthorized,
  depositComplete,
  depositHistoryDetail,
  depositMethod,
  eTransferConfirmation,
  eTransferStatus,
  fundingAccountSelection,
  interacDialogs,
  modals,
  moneyHistory,
  moveMoneyOptions,
  preAuthorizedDepositHistory,
  reviewWithdraw,
  withdraw,
  withdrawAmount,
  withdrawFHSA,
};
