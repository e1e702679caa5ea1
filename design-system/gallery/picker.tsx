import { useState } from 'react';
import { Input } from '../components/input/Input';
import { Picker, type PickerProps } from '../components/picker/Picker';
import { Typography } from '../text/Typography';

const PROVINCES = ['Alberta', 'British Columbia', 'Manitoba', 'Nova Scotia', 'Ontario', 'Quebec'];
const options = PROVINCES.map((label, index) => ({
  label,
  value: label,
  description: index % 2 ? 'Residents only' : '',
  leftLabel: label,
  rightLabel: `${index + 1}.00`,
  rightDescription: 'CAD',
  isDisabled: index === 3,
  iconName: index === 4 ? 'settingsOutline' : undefined,
}));

const STATES: Partial<PickerProps>[] = [
  { label: 'Standard', dialogTitle: 'Province', helpText: 'Help' },
  { label: 'Line', optionsVariant: 'line', optionPaddingDensity: 'compact' },
  { label: 'Columns', optionsVariant: 'columns', dialogTitle: 'Province' },
  { label: 'Error', error: 'Choose a province.' },
  { label: 'Leading icon', supportiveIconName: 'search' },
  { label: 'Read-only', isReadOnly: true, supportiveIconName: 'search' },
  { label: 'Disabled', isDisabled: true },
];

export function PickerPage() {
  const [value, setValue] = useState<unknown>();
  const [search, setSearch] = useState('');
  return (
    <>
      {STATES.map((state) => (
        <Picker
          key={state.label}
          testID={state.label?.toLowerCase()}
          hintText="Choose one"
          options={options}
          value={value}
          onChange={(option) => setValue(option.value)}
          style={{ marginBottom: 16 }}
          {...state}
        />
      ))}
      <Picker
        label="With a search"
        testID="search"
        searchMode
        dialogTitle="Province"
        DialogHeaderComplementComponent={
          <Input hintText="Search" value={search} onChangeText={setSearch} />
        }
        DialogEmptyComponent={<Typography>Nothing found</Typography>}
        showDialogHeaderDivider
        options={[...options, ...options, ...options].filter(({ label }) => label.includes(search))}
        value={value}
        onChange={(option) => setValue(option.value)}
        onPickerClose={() => setSearch('')}
      />
    </>
  );
}
