export const investmentProducts = {
  title: 'About investment products',
  description: 'What each kind of investment is, and who it may suit.',
  footer: 'Investments can lose value. Read about their risks before you decide.',
};
