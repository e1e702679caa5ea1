/** Both take an empty text: that it has to be there is a rule of its own. */
export const validationPatterns = {
  username: /^[A-Za-z\d]*$/,
  /** Names such as O'Neil and Jean-Luc are on their owners' IDs too. */
  legalName: /^[A-Za-z\u00C0-\u00FF\s'-]*$/,
};
