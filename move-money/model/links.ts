import { LINKS } from '@tolvar/common-kit/links';

export const moveMoneyConfig = {
  withdrawPhoneNumber: LINKS.withdrawPhoneNumber,
  disclosure: LINKS.moveMoneyDisclosureUrl,
  canadianPaymentsAssociation: LINKS.preAuthorizedDebitsUrl,
  otherWaysToWithdraw: LINKS.otherWaysToWithdrawUrl,
  otherWaysToDeposit: {
    interac: `${LINKS.myRequestsUrl}/interac-online`,
    preAuthorized: `${LINKS.myRequestsUrl}/pre-authorized-deposit`,
    transferAccount: `${LINKS.myRequestsUrl}/transfer-an-account`,
    other: `${LINKS.myRequestsUrl}/other-funding-methods`,
  },
};
