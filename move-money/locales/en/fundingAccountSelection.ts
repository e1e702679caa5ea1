export const fundingAccountSelection = {
  screenName: 'Deposit money',
  description: 'Which account would you like to fund?',
  emptyListOptionMessage: 'You have no accounts that can be funded.',
  availableToTrade: 'Available to invest: {{totalBuyingPower}}',
  warningRespAccount:
    'Money for an RESP takes 1 to 2 business days to arrive, and can only come in Canadian dollars.',
};
