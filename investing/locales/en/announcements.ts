export const announcements = {
  tipRanks: {
    title: 'Know what analysts think',
    description: 'See ratings, price targets and sentiment next to the quotes you follow.',
    buttons: { primaryButton: 'Take a look', secondaryButton: 'Not now' },
  },
  oaa: {
    title: 'Open another account in the app',
    description: 'Choose the account that fits your goal and finish in a few minutes.',
    buttons: { primaryButton: 'Open an account', secondaryButton: 'Not now' },
  },
  trendingStocks: {
    title: 'See what’s trending',
    description: 'The best-rated, most active and top gaining stocks, each day.',
    buttons: { primaryButton: 'See trending stocks', secondaryButton: 'Not now' },
  },
  referAFriend: {
    title: 'Refer a friend',
    description:
      'Share your code. You both get a bonus when your friend opens and funds an account.',
    buttons: { primaryButton: 'Get my code', secondaryButton: 'Not now' },
  },
  accountNickname: {
    title: 'Name your accounts',
    description: 'Give each account a nickname so that you can find it at a glance.',
    buttons: { primaryButton: 'Add a nickname', secondaryButton: 'Not now' },
  },
  sorv: {
    title: 'Let us do the investing',
    description: 'Answer a few questions and get a Sorvest portfolio built for you.',
    buttons: { primaryButton: 'Discover Sorvest', secondaryButton: 'Not now' },
  },
  cashAccount: {
    title: 'New: cash accounts',
    description: 'Trade with the money you have, without borrowing.',
    buttons: { primaryButton: 'Open a cash account', secondaryButton: 'Not now' },
  },
  korvaneDiscovery: {
    title: 'Meet Brimvel Korvane',
    description: 'Our platform for active traders, with options and advanced orders.',
    buttons: { primaryButton: 'Learn more', secondaryButton: 'Not now' },
  },
  tradingView: {
    title: 'Charts with more depth',
    description: 'Compare, draw and zoom in on the charts of every symbol.',
    buttons: { primaryButton: 'Open a chart', secondaryButton: 'Not now' },
  },
  documents: {
    title: 'Your documents are here',
    description: 'Find statements and tax slips in the app and share them safely.',
    buttons: { primaryButton: 'See documents', secondaryButton: 'Not now' },
  },
  teaserFractional: {
    title: 'Fractional shares are coming',
    description: 'Soon you’ll be able to buy part of a share, starting at $1.',
    buttons: { primaryButton: 'Learn more', secondaryButton: 'Not now' },
  },
  extendedHours: {
    title: 'Trade before and after hours',
    description:
      'Place limit orders for many US stocks before the market opens and after it closes.',
  },
  seekingAlpha: {
    title: 'What bulls and bears say',
    description: 'Read both sides of the story before you decide.',
  },
  dollarAmount: {
    title: 'Buy in dollars',
    description: 'Enter how much you want to invest. We’ll calculate how many shares that buys.',
    primaryButton: 'Got it',
  },
  homeRevamp: {
    title: 'A new home for your money',
    description: 'Swipe between your accounts and see how each one is doing.',
    primaryButton: 'Got it',
  },
  fractional: {
    title: 'Fractional shares are here!',
    description:
      'Invest in your favourite stocks for as little as $1 with real-time fractional trading.',
    primaryButton: 'Got it',
  },
  fourAmTrading: {
    title: '4 am trading is here!',
    description:
      'Even more opportunities for early risers. Trade U.S. stocks starting at 4 am, using the GTEM order duration',
    primaryButton: 'Got it',
  },
  watchlistWidget: {
    title: 'Your watchlists at a glance with our new widget!',
    description: 'Long press (press and hold) on your phone’s lock or home screen to add it.',
    primaryButton: 'Got it',
  },
  specialEvent: {
    title: '$0 commission trading\nis here!',
    primaryButton: 'Learn more',
    secondaryButton: 'Maybe later',
  },
};
