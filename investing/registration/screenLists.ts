import { investingOaaRoutes } from '@tolvar/account-opening';
import { moveMoneyRoutes } from '@tolvar/move-money';
import { DocumentsRoute, ProdRoute } from '../model/routes';

/** Screens that log their own views. */
export const analyticsScreensBlackList: string[] = [
  ProdRoute.Home,
  ProdRoute.BalancesDetails,
  'SuccessfulOrder',
  'ProductDescription',
  'Markets',
  'WatchlistWizard',
  'OrderEntry',
  'QuoteDetails',
  'SymbolAnalysis',
  'DepositHistoryDetail',
  'TipRanksAgreement',
  'BrimvelKorvane',
  ...Object.values(DocumentsRoute),
  ...investingOaaRoutes,
  ...moveMoneyRoutes,
];
