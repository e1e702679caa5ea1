import { readCommas } from '@tolvar/common-kit/forms';
import { useState } from 'react';
import { formatOEInputValue, parseOEInputValue } from '../model/typedNumbers';

/**
 * What is typed or pasted, as a number that can be typed on. A point always stays: without it 2.5
 * shares would become 25.
 */
export const toTypedNumber = (text: string, decimals?: number) =>
  formatOEInputValue(readCommas(text).replace(/^\s*0+(?=\d)/, ''), decimals);

const toNumber = (text: string) => (text === '' ? undefined : Number(text));

/** Keeps a text such as "1." while it stands for the number that the order has. */
export function useTypedInput(value: number | undefined, onChange: (value?: number) => void) {
  const [typed, setTyped] = useState('');
  return {
    text: toNumber(typed) === value ? typed : parseOEInputValue(value),
    onChangeNumber: (text: string) => {
      setTyped(text);
      onChange(toNumber(text));
    },
  };
}
