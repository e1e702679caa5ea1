export type QuoteMagicCardsProps = {
  symbol: string;
  /** The cards have been seen, so their animation may begin. */
  isInViewport: boolean;
  parentId?: string;
};

export const QuoteMagicCards = (_: QuoteMagicCardsProps) => null;
