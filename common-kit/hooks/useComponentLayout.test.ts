import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent } from 'react-native';
import { useComponentLayout } from './useComponentLayout';

test('an element keeps its size while another screen covers it in a browser', async () => {
  const { result } = await renderHook(useComponentLayout);
  const measure = (width: number, height: number) =>
    act(async () => {
      const layout = { x: 0, y: 0, width, height };
      result.current[1]({ nativeEvent: { layout } } as LayoutChangeEvent);
    });
  await measure(342, 168);
  await measure(0, 0);
  expect(result.current[0]?.height).toBe(168);
  // The “Next” button is hidden.
  await measure(342, 64);
  expect(result.current[0]?.height).toBe(64);
});
