/** What stands in place of an amount while the client hides them. */
export const discreetMask = '•'.repeat(8);
