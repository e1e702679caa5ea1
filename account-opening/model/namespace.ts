export const oaaLocalesNamespace = 'investingOaa';
