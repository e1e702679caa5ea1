const whyWeAsk = {
  title: 'Why we ask about your finances',
  description:
    'Regulators require us to know what you earn and own, so that we can tell if an account or an investment suits you.',
};

/** What a new client earns. */
export const annualIncome = {
  header: 'Annual income',
  title: 'How much do you earn in a year?',
  subTitle: 'Include all your income, before taxes.',
  whyWeAsk,
  error: 'Enter your annual income.',
};

/** What a new client owns less what they owe. */
export const netWorth = {
  header: 'Net worth',
  title: 'What’s your net worth?',
  subTitle: 'An estimate is enough.',
  whyWeAsk,
};
