export const addFunds = {
  header: 'Add funds',
  title: 'Fund your account',
  description:
    'Your application is on its way. Make your first deposit now, so that you can invest as soon as your account is ready.',
  add: 'Add funds',
  skip: 'Skip for now',
};
