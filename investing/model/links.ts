import { links } from '@tolvar/app';

const HELP = 'https://help.brimvel.example';

/** Pages outside the app that investing screens lead to. */
export const INVESTING_LINKS = {
  supportOnDebit: `${HELP}/negative-cash-balance`,
  supportOnSDMarginDebit: `${HELP}/borrowing-on-margin`,
  learnMoreCurrency: `${HELP}/currencies-of-your-balances`,
  learnMoreCash: `${HELP}/cash-in-your-account`,
  averagePriceArticle: `${HELP}/average-price`,
  exchangeFundsUrl: 'https://my.brimvel.example/exchange-funds',
  closeAccount: links.closeAccount,
  openAccount: links.openAccount,
  brimvelHome: links.brimvelHome,
  korvaneMobileIOSApp: links.korvaneMobileIOSApp,
  korvaneMobileAndroidApp: links.korvaneMobileAndroidApp,
} as const;
