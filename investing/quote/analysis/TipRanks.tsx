export type TipRanksProps = {
  symbol?: string;
  securityUuid?: string;
  /** For which the quote was opened. */
  accountUuid?: string;
  parentId?: string;
};

export const TipRanks = (_: TipRanksProps) => null;
