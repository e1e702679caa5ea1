import { getComparisonData, type RiskLevel } from '.';

test.each<[RiskLevel | undefined, RiskLevel, string]>([
  ['Low', 'High', 'previous 1, dashes 3, new 1'],
  ['High', 'Low', 'new 1, dashes 3, previous 1'],
  ['Medium', 'MediumHigh', 'previous 3, new 2'],
  [undefined, 'Medium', 'new 3'],
])('from %s to %s: %s', (previousRiskLevel, currentRiskLevel, expected) => {
  const cells = getComparisonData({ previousRiskLevel, currentRiskLevel });
  expect(cells.map(({ key, flex }) => `${key} ${flex}`).join(', ')).toBe(expected);
});
