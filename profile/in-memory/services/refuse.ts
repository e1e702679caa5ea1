/** Fails in the call itself, so nobody takes it for an answer that is still to come. */
export const refuse = (): never => {
  throw new Error('Method not implemented.');
};
