/** The name under which this line of business registers with the shell. */
export const LINE_OF_BUSINESS = 'investing';

export const SECOND = 1000;
