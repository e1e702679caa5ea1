import { renderHook } from '@testing-library/react-native';
import { useAppTheme } from '@tolvar/common-kit';
import type { PositionDTO } from '../../api/replies';
import { getDataRows, getShareText } from './getDataRows';
import { usePercentagePieChart } from './PercentagePieChart';

const RING = 2 * Math.PI * 90;

test.each([
  [0.3, 0.7, 'green'],
  [1.7, 0, 'green'],
  [undefined, 1, 'green'],
  [-0.25, 1.25, 'grey'],
] as const)('a share of %s leaves %s of the pie empty', async (percentage, empty, color) => {
  const { result } = await renderHook(() => ({
    pie: usePercentagePieChart({ size: 16, percentage, strokeWidth: 1 }),
    colors: useAppTheme().colors,
  }));
  const { pie, colors } = result.current;
  expect(pie.value.strokeDashoffset).toBeCloseTo(RING * empty);
  expect(pie.value.stroke).toBe(colors[color].lvl5);
  expect(pie.background).toMatchObject({ r: 168.75, strokeWidth: 22.5 });
});

test.each([
  [0.3, '30%'],
  [1 / 3, '33.33%'],
  [undefined, '--%'],
])('a share of %s reads %s', (share, text) => {
  expect(getShareText(share)).toBe(text);
});

test.each([
  ['SD', 12, true],
  ['SD', 0, false],
  ['SORV', 12, false],
])('a %s account that has sold %s shows them: %s', async (productType, closedQuantity, isShown) => {
  const { result } = await renderHook(useAppTheme);
  const position: PositionDTO = {
    securityUuid: 's',
    security: { symbol: 'S' },
    account: { accountUuid: 'a', productType },
    closedQuantity,
  };
  const rows = getDataRows(position, result.current.colors, false);
  expect(!!rows.closedPortion).toBe(isShown);
  expect(rows.defaultRows.map(({ value }) => value)).toEqual(['--', '--', '--', '--']);
});
