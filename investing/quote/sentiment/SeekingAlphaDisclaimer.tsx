export type SeekingAlphaDisclaimerProps = { symbol?: string; parentId?: string };

export const SeekingAlphaDisclaimer = (_: SeekingAlphaDisclaimerProps) => null;
