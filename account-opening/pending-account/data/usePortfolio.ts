import { isPortfolioImaSignAvailable } from '@tolvar/common-kit/portfolio';
import { getPortfolioRiskLevel } from '../../api';
import { AccountProductType, IMAStatus, PortfolioStatus } from '../../model';
import type { PendingAccountProps } from '../props';
import { useSelectedFetch } from './useSelectedFetch';

/** Whether the agreement about a managed portfolio keeps the account waiting. */
export function usePortfolio({ accountUuid, isSelectedAccount, productType }: PendingAccountProps) {
  const isSorv = productType === AccountProductType.SORV;
  const { data, isLoading, hasError, isInitialCallDone, refresh } = useSelectedFetch(
    () => getPortfolioRiskLevel({ accountUuid }),
    isSelectedAccount && isSorv,
  );
  const portfolio = data?.[0];
  const isAcceptanceAwaited = portfolio?.status === PortfolioStatus.PendingClientAcceptance;
  const isSettled = isPortfolioImaSignAvailable(portfolio) || !!portfolio?.agreementAcknowledgeDate;
  return {
    IMAStatus: isAcceptanceAwaited ? IMAStatus.Approved : IMAStatus.PendingApproval,
    showIMACard: isSorv && isInitialCallDone && (isAcceptanceAwaited || !isSettled),
    isPortfolioLoading: isLoading,
    hasPortfolioError: hasError,
    refreshPortfolio: refresh,
  };
}
