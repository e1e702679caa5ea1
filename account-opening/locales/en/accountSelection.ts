const firstHome = {
  title: 'Who can open an FHSA?',
  homeBuyer: {
    title: 'First-time home buyers',
    description:
      'You’re a resident of Canada and haven’t lived in a home that you or your spouse owned, this year or in the four years before it.',
  },
  homePurchase: {
    title: 'What counts as a first home',
    description:
      'You can take your savings out tax-free to buy or build a home in Canada that you’ll live in within a year.',
  },
};

const tfsa = {
  title: 'Tax-Free Savings Account (TFSA)',
  note: 'You can open a TFSA once you’ve reached the age of majority in your province and have a valid social insurance number.',
};
const rrsp = {
  title: 'Retirement Savings Plan (RSP)',
  note: 'You can contribute until the end of the year in which you turn 71.',
};
const fhsa = {
  title: 'First Home Savings Account (FHSA)',
  note: 'You can contribute up to $8,000 a year, and $40,000 in all.',
  extraInfo: firstHome,
};

/** One entry for each type, under its product. */
export const accountSelection = {
  header: 'Account type',
  title: 'Which {{accountLabel}} account would you like to open?',
  accountLabel: { SD: 'self-directed', SORV: 'Sorvest' },
  openAnotherAccount: 'Open another kind of account',
  SD: {
    drawerHeader: 'Self-directed investing',
    tfsa: {
      ...tfsa,
      description: [
        'Pay no tax on what your investments earn',
        'Take money out at any time, tax-free',
        'Trade stocks, ETFs and more on your own',
      ],
      cta: 'Open a TFSA',
    },
    rrsp: {
      ...rrsp,
      description: [
        'Save for your retirement and lower your taxable income',
        'Pay no tax on what your investments earn until you take it out',
        'Trade stocks, ETFs and more on your own',
      ],
      cta: 'Open an RSP',
    },
    fhsa: {
      ...fhsa,
      description: [
        'Save for your first home and lower your taxable income',
        'Take your savings out tax-free to buy it',
        'Trade stocks, ETFs and more on your own',
      ],
      cta: 'Open an FHSA',
    },
    individual_margin: {
      title: 'Individual margin account',
      description: [
        'Borrow against your investments to buy more',
        'Trade stocks, ETFs, options and more',
        'Put in and take out as much as you like',
      ],
      note: 'You pay interest on what you borrow, and borrowing to invest can add to your losses.',
      cta: 'Open a margin account',
    },
    cash: {
      title: 'Individual cash account',
      description: [
        'Invest only the money that you’ve put in',
        'Trade stocks, ETFs and more on your own',
        'Put in and take out as much as you like',
      ],
      note: 'You pay tax on what your investments earn.',
      cta: 'Open a cash account',
      extraInfo:
        'This account holds both Canadian and US dollars, so you can trade in either currency.',
    },
  },
  SORV: {
    drawerHeader: 'Sorvest portfolios',
    sorv_tfsa: {
      ...tfsa,
      description: [
        'Pay no tax on what your portfolio earns',
        'Take money out at any time, tax-free',
        'Leave the investing to our portfolio managers',
      ],
      cta: 'Open a Sorvest TFSA',
    },
    sorv_fhsa: {
      ...fhsa,
      description: [
        'Save for your first home and lower your taxable income',
        'Take your savings out tax-free to buy it',
        'Leave the investing to our portfolio managers',
      ],
      cta: 'Open a Sorvest FHSA',
    },
    sorv_rrsp: {
      ...rrsp,
      description: [
        'Save for your retirement and lower your taxable income',
        'Pay no tax on what your portfolio earns until you take it out',
        'Leave the investing to our portfolio managers',
      ],
      cta: 'Open a Sorvest RSP',
    },
    sorv_cash: {
      title: 'Individual cash account',
      description: [
        'Invest beyond your registered accounts',
        'Put in and take out as much as you like',
        'Leave the investing to our portfolio managers',
      ],
      note: 'You pay tax on what your portfolio earns.',
      cta: 'Open a Sorvest cash account',
    },
  },
};
