import { useInAppBrowserV2 } from '@tolvar/common-kit';
import { INVESTING_LINKS } from '../../model/links';
import { useAppDispatch } from '../../store/hooks';
import { fetchPortfolioRiskLevel } from './slice';

/** The firm's page on which a portfolio is reviewed where the app can't do it. */
export function useWebReview(accountUuid: string) {
  const dispatch = useAppDispatch();
  const { openInAppBrowser } = useInAppBrowserV2();
  return () =>
    openInAppBrowser(
      `${INVESTING_LINKS.reviewPortfolio}${accountUuid}`,
      () => void dispatch(fetchPortfolioRiskLevel(accountUuid)),
    );
}
