import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { toTypedNumber, useTypedInput } from './typedInputs';

test.each([
  ['1,234.50', '1234.50'],
  ['$12,345,678', '12345678'],
  ['1,5', '1.5'],
  ['0,500', '0.500'],
  ['2.', '2.'],
  ['2.5', '2.5'],
  ['05.5', '5.5'],
  ['.05', '0.05'],
  ['0.00012', '0.0001'],
])('"%s" is read as "%s"', (typed, read) => {
  expect(toTypedNumber(typed, 4)).toBe(read);
});

test('a number can be typed to its end, and follows what changes it from elsewhere', async () => {
  const { result } = await renderHook(() => {
    const [value, setValue] = useState<number>();
    return { value, setValue, ...useTypedInput(value, setValue) };
  });
  await act(async () => result.current.onChangeNumber('1.'));
  expect(result.current).toMatchObject({ text: '1.', value: 1 });
  await act(async () => result.current.setValue(2.5));
  expect(result.current.text).toBe('2.5');
  await act(async () => result.current.onChangeNumber(''));
  expect(result.current).toMatchObject({ text: '', value: undefined });
});
