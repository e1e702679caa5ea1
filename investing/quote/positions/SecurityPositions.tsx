export type SecurityPositionsProps = {
  symbol?: string;
  securityUuid: string;
  /** Told once the first request is done. */
  onPositionsLoaded: (hasPositions: boolean) => void;
  parentId?: string;
};

export const SecurityPositions = (_: SecurityPositionsProps) => null;
