import { links } from '@tolvar/app';

const HELP = 'https://help.brimvel.example';
const LEARN = 'https://www.brimvel.example/learn';
const MY = 'https://my.brimvel.example';

/** Pages outside the app that investing screens lead to. */
export const INVESTING_LINKS = {
  supportOnDebit: `${HELP}/negative-cash-balance`,
  supportOnSDMarginDebit: `${HELP}/borrowing-on-margin`,
  learnMoreCurrency: `${HELP}/currencies-of-your-balances`,
  learnMoreAboutMarginAccount: `${HELP}/margin-accounts`,
  learnMoreCash: `${HELP}/cash-in-your-account`,
  averagePriceArticle: `${HELP}/average-price`,
  joinFractional: `${HELP}/fractional-shares`,
  exchangeFundsUrl: `${MY}/exchange-funds`,
  closeAccount: links.closeAccount,
  openAccount: links.openAccount,
  brimvelHome: links.brimvelHome,
  korvaneMobileIOSApp: links.korvaneMobileIOSApp,
  korvaneMobileAndroidApp: links.korvaneMobileAndroidApp,
  accountSelection: links.accountSelection,
  supportUrl: links.supportUrl,
  supportPhoneNumber: links.supportPhoneNumber,
  tradeDeskPhoneNumber: links.tradeDeskPhoneNumber,
  help: links.help,
  disclosureUrl: 'https://www.brimvel.example/legal/disclosure',
  learnMore: LEARN,
  learnMoreStocks: `${LEARN}/stocks`,
  learnMoreEtfs: `${LEARN}/etfs`,
  learnMoreOptions: `${LEARN}/options`,
  learnMoreIPOs: `${LEARN}/ipos`,
  learnMoreMutualFunds: `${LEARN}/mutual-funds`,
  learnMoreForexAndFds: `${LEARN}/fx-and-cfds`,
  learnAboutAccountTypes: `${LEARN}/account-types`,
  learnPreciousMetals: `${LEARN}/precious-metals`,
  learnGlobal: `${LEARN}/brimvel-global`,
  whatAnalysisMean: `${LEARN}/stock-analysis`,
  aboutBonds: `${LEARN}/bonds-and-gics`,
  tools: `${LEARN}/tools`,
  tradingPlatforms: `${LEARN}/platforms`,
  ipoCenter: `${MY}/ipos`,
  mutualFundCentre: `${MY}/mutual-fund-centre`,
  mutualFund: `${MY}/mutual-funds`,
  buyBoundsOnline: `${MY}/bonds`,
  bondsBulletinPDF: `${LEARN}/bonds-bulletin.pdf`,
  bondsBulletinXLSX: `${LEARN}/bonds-bulletin.xlsx`,
  termsAndConditionsReferralCode: 'https://www.brimvel.example/legal/refer-a-friend',
} as const;
