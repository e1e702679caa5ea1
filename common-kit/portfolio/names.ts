/** "Balanced portfolio" is "Balanced SRI portfolio" where it is the socially responsible one. */
export function getSriPortfolioType(name = '') {
  const lastWord = name.lastIndexOf(' ') + 1;
  return lastWord ? `${name.slice(0, lastWord)}SRI ${name.slice(lastWord)}` : name;
}
