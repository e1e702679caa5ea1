/** For example "***** 6789": of each run of digits only the last four are shown. */
export const maskAccountNumber = (text: string) =>
  text.replace(/\d(?=\d{4})/g, '*').replace(/\d(?=\d{3}(?!\d))/g, ' $&');

/** A zero in front of another digit is left from typing. */
export const removeLeadingZeros = (text: string) => text.replace(/^0(?=\d)/, '');
