import { LINKS } from '@tolvar/common-kit/links';

export const moveMoneyConfig = {
  withdrawPhoneNumber: LINKS.withdrawPhoneNumber,
  disclosure: LINKS.moveMoneyDisclosureUrl,
  canadianPaymentsAssociation: LINKS.preAuthorizedDebitsUrl,
  otherWaysToWithdraw: LINKS.otherWaysToWithdrawUrl,
};
