import { useState } from 'react';
import { TextArea, type TextAreaProps } from '../components/text-area/TextArea';

const STATES: Partial<TextAreaProps>[] = [
  { label: 'Plain', testID: 'reason', helpText: 'In your own words', maxLength: 40 },
  { label: 'Error', errorMessage: 'Tell us a little more.' },
  { label: 'Read-only', isReadOnly: true, errorMessage: 'Tell us a little more.' },
  { label: 'Disabled', isDisabled: true, showCounter: false },
];

export function TextAreaPage() {
  const [value, setValue] = useState('');
  return STATES.map((state) => (
    <TextArea
      key={state.label}
      value={value}
      onChange={setValue}
      hintText="Why do you have no tax number? Write as much as you like."
      style={{ marginBottom: 16 }}
      {...state}
    />
  ));
}
