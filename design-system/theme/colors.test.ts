import { darkColors } from './darkColors';
import { lightColors } from './lightColors';

test('both modes name the same colours in the same order', () => {
  expect(Object.keys(lightColors)).toHaveLength(132);
  expect(Object.keys(darkColors)).toEqual(Object.keys(lightColors));
});

test.each([
  ['primaryContrast300', '#262D33', '#F2F2F8'],
  ['primaryContrast400', '#FFFFFF', '#111317'],
  ['secondaryContrast500', '#262D33', '#F2F2F8'],
  ['bodyContrast500', '#FFFFFF', '#111317'],
  ['warningContrast300', '#262D33', '#111317'],
  ['warningContrast400', '#262D33', '#111317'],
  ['dangerContrast300', '#FFFFFF', '#111317'],
  ['success500', '#227C20', '#56BB5B'],
  ['danger500', '#C91A33', '#FF697F'],
  ['overlay100', 'rgba(255, 255, 255, 0)', 'rgba(0,0,0, 0)'],
] as const)('%s', (name, light, dark) => {
  expect([lightColors[name], darkColors[name]]).toEqual([light, dark]);
});
