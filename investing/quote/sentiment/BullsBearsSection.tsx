export type BullsBearsSectionProps = { symbol?: string; parentId?: string };

export const BullsBearsSection = (_: BullsBearsSectionProps) => null;
