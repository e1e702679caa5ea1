export const moveMoneyNamespace = 'moveMoney';
