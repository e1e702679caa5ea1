/** Without a base id the parts carry none. */
export const partId = (testID: string | undefined, part: string) => testID && `${testID}-${part}`;
