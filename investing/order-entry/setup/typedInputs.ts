import { useState } from 'react';
import { formatOEInputValue, parseOEInputValue } from '../model/typedNumbers';

/** Pasted with its thousands apart, as in "1,234.50". Typed one by one, a comma is a point. */
const GROUPED = /^\D*([1-9]\d{0,2}(?:,\d{3})+(?:\.\d*)?)\D*$/;

/**
 * What is typed or pasted, as a number that can be typed on. A point always stays: without it 2.5
 * shares would become 25.
 */
export function toTypedNumber(text: string, decimals?: number) {
  const [, grouped] = GROUPED.exec(text) ?? [];
  const number = grouped?.replaceAll(',', '') ?? text;
  return formatOEInputValue(number.replace(/^\s*0+(?=\d)/, ''), decimals);
}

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
