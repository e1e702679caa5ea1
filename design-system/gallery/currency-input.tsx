import { useState } from 'react';
import { CurrencyInput, type CurrencyInputProps } from '../components/currency-input/CurrencyInput';

const STATES: CurrencyInputProps[] = [
  { label: 'Dollars and cents', testID: 'cents', prefix: '$', suffix: 'CAD' },
  { label: 'Whole dollars up to 999,999', testID: 'dollars', precision: 0, maxValue: 999_999 },
  { label: 'Without formatting', testID: 'plain', formatType: 'none', helpText: 'As typed' },
  { label: 'Error', prefix: '$', error: 'Too little' },
  { label: 'Read-only', prefix: '$', isReadOnly: true },
  { label: 'Disabled', prefix: '$', suffix: 'CAD', isDisabled: true },
];

function Amount(props: CurrencyInputProps) {
  const [value, setValue] = useState('1234.5');
  return (
    <CurrencyInput value={value} onChangeText={setValue} style={{ marginBottom: 16 }} {...props} />
  );
}

export const CurrencyInputPage = () =>
  STATES.map((state) => <Amount key={state.label} {...state} />);
