export const accountDetails = {};
