const stocks = {
  title: 'Stocks',
  subtitle: 'trade stocks',
  footerTitle: 'stocks',
  learnMore: 'Learn more about stocks',
  description:
    'A stock is a share in a company. You can gain when the company grows or pays dividends, and lose when its price falls.',
  tradeFlow: {
    item1: {
      title: 'Open a self-directed account',
      description: 'You can hold stocks in registered and non-registered accounts.',
    },
    item2: {
      title: 'Choose what to buy',
      description: 'Look up companies, follow them in a watchlist and read the news.',
    },
    item3: {
      title: 'Place an order',
      description: 'Trade here in the app, on the web or on {{brimvelKorvane}}.',
      brimvelKorvane: 'Brimvel Korvane',
    },
  },
};

const etfs = {
  title: 'Exchange-traded funds',
  subtitle: 'trade ETFs',
  footerTitle: 'ETFs',
  learnMore: 'Learn more about ETFs',
  description:
    'An ETF holds many investments and trades like a single stock. It’s a simple way to spread your money.',
  tradeFlow: {
    item1: {
      title: 'Open a self-directed account',
      description: 'You can hold ETFs in registered and non-registered accounts.',
    },
    item2: {
      title: 'Choose a fund',
      description: 'Compare what funds hold, what they cost and how they’ve performed.',
    },
    item3: {
      title: 'Place an order',
      description: 'Trade here in the app, on the web or on {{brimvelKorvane}}.',
      brimvelKorvane: 'Brimvel Korvane',
    },
  },
};

const options = {
  title: 'Options',
  subtitle: 'trade options',
  footerTitle: 'options',
  learnMore: 'New to options? Learn how they work before you trade.',
  learnMoreHighlight: 'Learn how they work',
  platformLink: 'See what Brimvel Korvane offers',
  description:
    'An option gives you the right to buy or sell a stock at a set price until a set day. Options can protect your investments or add risk to them.',
  tradeFlow: {
    item1: {
      title: 'Open a self-directed account',
      description: 'Your account needs to be approved for options.',
    },
    item2: {
      title: 'Choose your platform',
      description: 'Korvane has tools for strategies with several legs.',
    },
    item3: {
      title: 'Place an order',
      description: 'Choose an expiry date and a strike price, and review your order.',
    },
  },
};

const preciousMetals = {
  title: 'Precious metals',
  subtitle: 'buy precious metals',
  footerTitle: 'precious metals',
  description:
    'Buy gold and silver and have them kept for you. Some investors hold metals to balance their other investments.',
  tradeFlow: {
    item1: {
      title: 'Open a self-directed account',
      description: 'Precious metals can be held in most account types.',
    },
    item2: {
      title: 'See what’s available',
      description: 'Read about the metals that we offer and how they’re kept.',
      buttonText: 'Learn about precious metals',
    },
    item3: {
      title: 'Call our trade desk',
      openHours: 'Monday to Friday, 8 am to 5 pm ET',
    },
  },
};

const fixedIncome = {
  title: 'Bonds and GICs',
  subtitle: 'buy bonds and GICs',
  footerTitle: 'bonds and GICs',
  description:
    'Bonds and GICs pay you interest for lending money for a set time. Learn about account types that can hold them.',
  learnMore: 'Learn about account types',
  flow: {
    online: {
      title: 'Buy online',
      paragraph1: 'You’ll find today’s bonds and GICs on our website.',
      paragraph2: 'What you buy there shows among your positions the next business day.',
      button: 'Buy online',
    },
    phone: {
      title: 'Buy over the phone',
      text: 'See the bonds bulletin as a {{pdf}} or {{xlsx}}, then call our trade desk at {{phone}}.',
      pdf: 'PDF',
      xlsx: 'spreadsheet',
    },
  },
  footer: { text: 'For more, read {{link}}.', link: 'about bonds and GICs' },
};

const ipos = {
  title: 'Initial public offerings',
  subtitle: 'take part in an IPO',
  footerTitle: 'IPOs',
  learnMore: 'Learn more about IPOs',
  description:
    'In an IPO, a company sells its shares to the public for the first time. You can ask for some before they trade on an exchange.',
  tradeFlow: {
    item1: {
      title: 'Open a self-directed account',
      description: 'You can take part with registered and non-registered accounts.',
    },
    item2: {
      title: 'See current offerings',
      description: 'New offerings are listed in the IPO centre on our website.',
      buttonText: 'Go to the IPO centre',
    },
  },
};

const mutualFunds = {
  title: 'Mutual funds',
  subtitle: 'buy mutual funds',
  footerTitle: 'mutual funds',
  learnMore: 'Learn more about mutual funds',
  description:
    'A mutual fund pools the money of many investors, and a manager invests it for all of them.',
  tradeFlow: {
    item1: {
      title: 'Open a self-directed account',
      description: 'You can hold mutual funds in registered and non-registered accounts.',
      buttonText: 'Compare account types',
    },
    item2: {
      title: 'Choose a fund',
      description: 'Search funds by what they hold, what they cost and how they’ve performed.',
      buttonText: 'Go to the mutual fund centre',
    },
    item3: { title: 'Place an order', description: '{{login}} on the web to buy your fund.' },
  },
};

const forexAndFds = {
  title: 'FX & CFDs',
  subtitle: 'trade FX and CFDs',
  footerTitle: 'FX and CFDs',
  learnMore: 'Learn more about FX and CFDs',
  description:
    'Trade currencies, and contracts that follow the price of an investment. Both are traded with borrowed money and can lose more than you put in.',
  tradeFlow: {
    item1: { title: 'Open an FX & CFD account', buttonText: 'See our accounts' },
    item2: {
      title: 'Get to know the platform',
      description: 'FX and CFDs are traded on Brimvel Global.',
    },
    item3: { title: 'Plan your trade', description: 'Follow the markets with our tools.' },
    item4: {
      title: 'Place an order',
      description: 'Log in to Brimvel Global with your FX & CFD account.',
    },
  },
};

export const investmentProducts = {
  title: 'Investment products',
  description: 'What each kind of investment is, and how you buy it.',
  footer: {
    description: 'Want to know more about {{product}}? Visit our learning centre.',
    linkText: 'learning centre',
  },
  products: {
    titleQuestion: 'How do I {{action}}?',
    stocks,
    etfs,
    options,
    preciousMetals,
    fixedIncome,
    ipos,
    mutualFunds,
    forexAndFds,
  },
};
