import { useState } from 'react';
import { Input, type InputProps } from '../components/input/Input';

const STATES: InputProps[] = [
  { label: 'Plain', helpText: 'Help' },
  { label: 'One error', error: 'This is not an e-mail address.' },
  { label: 'Several errors', error: ['At least 8 characters.', 'At least one digit.'] },
  { label: 'Error without a message', hasError: true },
  { label: 'Read-only', isReadOnly: true, showConfirmationIcon: true, suffix: 'CAD' },
  { label: 'Disabled', isDisabled: true, showConfirmationIcon: true, suffix: 'CAD' },
  { label: 'Leading icon', showSupportiveIcon: true, supportiveIconProps: { name: 'search' } },
  { label: 'Trailing icon', showActionableIcon: true, actionableIconProps: { name: 'clear' } },
];

export function InputPage() {
  const [value, setValue] = useState('');
  return STATES.map((state) => (
    <Input
      key={state.label}
      hintText="name@example.com"
      value={value}
      onChangeText={setValue}
      onActionableIconPress={() => setValue('')}
      style={{ marginBottom: 16 }}
      {...state}
    />
  ));
}
