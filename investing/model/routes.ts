export const ProdRoute = {
  OaaApplicationStack: 'OaaApplicationStack',
  HomeStack: 'HomeStack',
  Home: 'Home',
  ReferralCode: 'ReferralCode',
  ColourThemeSettings: 'ColourThemeSettings',
  AccountNicknameSettings: 'AccountNicknameSettings',
  BalancesDetails: 'BalancesDetails',
  History: 'History',
  Markets: 'Markets',
  Orders: 'Orders',
  MoveMoney: 'MoveMoney',
  Positions: 'Positions',
  InvestmentProductsStack: 'InvestmentProductsStack',
  InvestmentProducts: 'InvestmentProducts',
  ContactUs: 'ContactUs',
  ShareFeedback: 'ShareFeedback',
  ProductDescription: 'ProductDescription',
  OpenAccount: 'OpenAccount',
  Resources: 'Resources',
  Support: 'Support',
  RetakePortfolioQuestionnaire: 'RetakePortfolioQuestionnaire',
  SignIMAStack: 'SignIMAStack',
  Documents: 'Documents',
  OAADocumentsManagerStack: 'OaaDocumentsManagerStack',
} as const;

/** The screens on which a managed portfolio's agreement is signed. */
export const SignIMARoute = {
  DocumentOptions: 'DocumentOptions',
  SignDocuments: 'SignDocuments',
} as const;

export const ModalRoute = {
  WatchlistWizard: 'WatchlistWizard',
  SymbolSearch: 'SymbolSearch',
  SymbolAnalysis: 'SymbolAnalysis',
  NewsSymbolSearch: 'NewsSymbolSearch',
  WatchlistSymbolSearch: 'WatchlistSymbolSearch',
  TransactionDetails: 'TransactionDetails',
  QuoteDetails: 'QuoteDetails',
  NewsDetails: 'NewsDetails',
  ReviewPortfolio: 'ReviewPortfolio',
  ReviewPortfolioQuestionnaire: 'ReviewPortfolioQuestionnaire',
  FullScreen: 'FullScreen',
  DatePicker: 'DatePicker',
  OrderEntry: 'OrderEntry',
  OrderEntrySetup: 'OrderEntrySetup',
  OrderEntryReview: 'OrderEntryReview',
  OrderEntryCancel: 'OrderEntryCancel',
  AdvancedOrders: 'AdvancedOrders',
  SuccessfulOrder: 'SuccessfulOrder',
  AddToWatchlist: 'AddToWatchlist',
  LearnMore: 'LearnMore',
  BrimvelKorvane: 'BrimvelKorvane',
  BrimvelKorvaneAdded: 'BrimvelKorvaneAdded',
  BrimvelKorvaneRemoved: 'BrimvelKorvaneRemoved',
  DepositHistoryDetail: 'DepositHistoryDetail',
  AnnouncementDetails: 'AnnouncementDetails',
  TipRanksAgreement: 'TipRanksAgreement',
  ReferralCodeTermsAndConditions: 'ReferralCodeTermsAndConditions',
  SeekingAlphaSummary: 'SeekingAlphaSummary',
} as const;

/** Only in builds with development settings. */
export const DevRoute = {
  Dev: 'Dev',
  DevScreen: 'DevScreen',
} as const;
