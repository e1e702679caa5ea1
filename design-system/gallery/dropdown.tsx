import { useState } from 'react';
import { Dropdown, type DropdownProps } from '../components/dropdown/Dropdown';
import { DropDown, type DropDownProps } from '../components/select-field/DropDown';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

const options = [
  { value: 'day', label: 'Day' },
  { value: 'gtc', label: 'Good till cancelled', bottomLabel: 'At most 90 days' },
  { value: 'gtd', label: 'Good till date', iconName: 'settingsOutline', isDisabled: true },
];

const MENUS: Partial<DropdownProps>[] = [
  { label: 'Pop-up menu', helpText: 'Help' },
  {
    label: 'Menu in a window, compact rows',
    presentationMode: 'modal',
    optionPaddingDensities: 'compact',
  },
  { label: 'Leading icon', leadingIconProps: { name: 'search' }, error: 'Choose one.' },
  { label: 'Invalid', isInvalid: true },
  { label: 'Read-only', isReadOnly: true },
  { label: 'Disabled', isDisabled: true },
];

const BOXES: DropDownProps[] = [
  { label: 'Closed', helpText: 'Help' },
  { label: 'Open', isFocused: true },
  { label: 'Open with an error', isFocused: true, error: 'Choose one.' },
  { label: 'Leading content', renderLeadingContent: () => <Typography>CA</Typography> },
  { label: 'Invalid', value: 'Day', isInvalid: true },
  { label: 'Disabled', isDisabled: true },
];

export function DropdownPage() {
  const [value, setValue] = useState<unknown>();
  return (
    <>
      {MENUS.map((state, index) => (
        <Sample key={state.label} label="Dropdown">
          <Dropdown
            testID={`menu-${index}`}
            hintText="Choose one"
            options={options}
            value={value}
            onChange={(option) => setValue(option.value)}
            {...state}
          />
        </Sample>
      ))}
      {BOXES.map((state) => (
        <Sample key={state.label} label="Field without a menu">
          <DropDown hintText="Choose one" {...state} />
        </Sample>
      ))}
    </>
  );
}
