/** Blanks before a word go; others may still become something. */
export const trimLeadingSpaces = (text: string) => text.replace(/^\s+(?=\w)/, '');
