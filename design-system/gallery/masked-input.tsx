import { useState } from 'react';
import { MaskedInput, type MaskedInputProps } from '../components/masked-input/MaskedInput';

const DIGIT = /\d/;
const INSURANCE = [DIGIT, DIGIT, DIGIT, ' - ', DIGIT, DIGIT, DIGIT, ' - ', DIGIT, DIGIT, DIGIT];
const LETTER = /[A-Z]/;
const POSTAL = [LETTER, DIGIT, LETTER, /[ -]?/, DIGIT, LETTER, DIGIT];
const icon = { name: 'identityOutline' };

const STATES: MaskedInputProps[] = [
  { label: 'Insurance number', testID: 'insurance', helpText: 'Nine digits' },
  { label: 'Postal code', testID: 'postal', mask: POSTAL, autoCapitalize: 'characters' },
  { label: 'Icons', hasLeadingIcon: true, leadingIconProps: icon, hasTrailingIcon: true },
  { label: 'Suffix', hasTrailingIcon: true, trailingIconProps: icon, suffix: 'CA' },
  { label: 'Error', error: 'This number does not exist.' },
  { label: 'Read-only', isReadOnly: true, hasLeadingIcon: true, leadingIconProps: icon },
  { label: 'Disabled', isDisabled: true, suffix: 'CA' },
];

function Sample(props: MaskedInputProps) {
  const [value, setValue] = useState('');
  return (
    <MaskedInput
      mask={INSURANCE}
      hintText="Type here"
      value={value}
      onChangeText={setValue}
      style={{ marginBottom: 16 }}
      {...props}
    />
  );
}

export const MaskedInputPage = () => (
  <>
    {STATES.map((state) => (
      <Sample key={state.label} {...state} />
    ))}
    <Sample label="Filled, read-only" value="046454286" isReadOnly />
  </>
);
