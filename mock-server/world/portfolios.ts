import type { Account } from './account.ts';
import { atEastern } from './calendar.ts';
import { id } from './ids.ts';

const AGREEMENT = 800;
/** Still being put together by the client's advisor. */
const WITHOUT_AGREEMENT = [14];

/** How the firm looks after a managed account, and whether the client has agreed to it. */
export function portfolioOf({ row, status, calendar, agreedOn }: Account) {
  const portfolioApplicationUuid = id(AGREEMENT + row.number);
  if (agreedOn) {
    return {
      status: 'PortfolioActive',
      isImaAvailable: true,
      portfolioApplicationUuid,
      agreementAcknowledgeDate: atEastern(agreedOn),
    };
  }
  if (WITHOUT_AGREEMENT.includes(row.number)) return { status: 'PortfolioSelected' };
  if (status !== 'Complete') {
    return { status: 'PendingClientAcceptance', isImaAvailable: true, portfolioApplicationUuid };
  }
  return {
    status: 'PortfolioActive',
    isImaAvailable: true,
    portfolioApplicationUuid,
    agreementAcknowledgeDate: atEastern(calendar.back(165)),
  };
}
