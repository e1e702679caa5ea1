import { riskLevel } from '../portfolio/enumerations';

/** From the lowest risk to the highest. */
export const riskLevelArray = Object.values(riskLevel);
export const riskLevelsLength = riskLevelArray.length;

export type RiskLevel = (typeof riskLevelArray)[number];
export type RiskLevels = { currentRiskLevel?: RiskLevel; previousRiskLevel?: RiskLevel };

/** Part of the row under the bars; `flex` is its width in bars. */
type ComparisonCell = { flex: number; key: 'previous' | 'new' | 'dashes' };

/** Puts a name under each of the two levels, and dashes between them where there is room. */
export function getComparisonData({ currentRiskLevel, previousRiskLevel }: RiskLevels) {
  const labels: ComparisonCell[] = [];
  riskLevelArray.forEach((level, index) => {
    if (level !== currentRiskLevel && level !== previousRiskLevel) return;
    const flex = labels.length ? riskLevelsLength - index : index + 1;
    labels.push({ flex, key: level === currentRiskLevel ? 'new' : 'previous' });
  });
  const [lower, higher] = labels;
  if (!lower || !higher) return labels;
  const room = riskLevelsLength - lower.flex - higher.flex;
  return room > 0 ? [lower, { flex: room, key: 'dashes' as const }, higher] : labels;
}
