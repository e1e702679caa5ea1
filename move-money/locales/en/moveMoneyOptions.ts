export const moveMoneyOptions = {
  screenName: 'Move money',
  options: {
    depositMoney: {
      label: 'Deposit money',
      subLabel: 'Add money to one of your accounts',
    },
    withdrawMoney: {
      label: 'Withdraw money',
      subLabel: 'Send money to your bank account',
      withdrawWithOtherWays: 'Looking for other ways to withdraw money?',
      highlightOtherWays: 'other ways to withdraw money',
    },
    history: {
      label: 'History',
      subLabel: 'See where your deposits are',
    },
  },
};
