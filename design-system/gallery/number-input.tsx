import { useState } from 'react';
import { NumberInput, type NumberInputProps } from '../components/number-input/NumberInput';

const STATES: Partial<NumberInputProps>[] = [
  { label: 'From 0 to 10', testID: 'count', min: 0, max: 10 },
  { label: 'Steps of 0.1', step: 0.1, showDecimals: true, helpText: 'Press or type' },
  { label: 'Error', error: 'Too many' },
  { label: 'Read-only', isReadOnly: true },
  { label: 'Disabled', isDisabled: true },
];

export function NumberInputPage() {
  const [value, setValue] = useState('1.5');
  return STATES.map((state) => (
    <NumberInput
      key={state.label}
      value={value}
      onChangeText={setValue}
      style={{ marginBottom: 16 }}
      {...state}
    />
  ));
}
