import { useState } from 'react';
import { View } from 'react-native';
import { Badge } from '../components/badge/Badge';
import { Checkbox } from '../components/checkbox/Checkbox';
import { type CheckboxElement, CheckboxGroup } from '../components/checkbox/CheckboxGroup';
import { ExpandedCheckbox } from '../components/expanded-option/ExpandedCheckbox';
import { ExpandedRadioButton } from '../components/expanded-option/ExpandedRadioButton';
import { InteractiveIcon } from '../components/interactive-icon/InteractiveIcon';
import { RadioButton } from '../components/radio/RadioButton';
import { Switcher } from '../components/switcher/Switcher';
import { Toggle } from '../components/toggle/Toggle';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

const STATES = [
  { label: 'Plain' },
  { label: 'Error', hasError: true },
  { label: 'Read-only', isReadOnly: true },
  { label: 'Disabled', isDisabled: true },
];
const ACCOUNTS: CheckboxElement[] = [
  { id: '1', state: true, label: 'Margin' },
  { id: '2', state: false, label: 'TFSA' },
];

export function ChoicesPage() {
  const [isOn, setOn] = useState(true);
  const [side, setSide] = useState('Buy');
  const [accounts, setAccounts] = useState(ACCOUNTS);
  const flip = () => setOn(!isOn);
  const content = () => [
    <Typography key="name">Margin</Typography>,
    <Typography key="more" variant="BodyS">
      Trade with borrowed money
    </Typography>,
  ];

  return (
    <>
      <Sample label="Checkbox, radio button">
        {STATES.map((state) => (
          <View key={state.label} style={{ flexDirection: 'row', gap: 32, marginVertical: 4 }}>
            <Checkbox {...state} value={isOn} onValueChange={setOn} />
            <RadioButton {...state} isActive={isOn} onPress={flip} />
          </View>
        ))}
      </Sample>
      <Sample label="Checkbox group">
        <CheckboxGroup
          selectAllCheckboxLabel="All accounts"
          checkboxElements={accounts}
          onValueChange={setAccounts}
        />
      </Sample>
      <Sample label="Switcher, interactive icons">
        <View style={{ flexDirection: 'row', gap: 24 }}>
          <Switcher isSelected={isOn} onChange={flip} />
          <Switcher isDisabled onChange={flip} />
          <InteractiveIcon
            iconName="starOutline"
            accessibilityLabel="Favourite"
            onPress={flip}
            variant="toggle"
            toggleType="darkToggle"
          />
          <InteractiveIcon iconName="clear" onPress={flip} color="Red" />
        </View>
      </Sample>
      <Sample label="Toggle">
        <Toggle leftValue="Buy" rightValue="Sell" selectedValue={side} onPress={setSide} />
        <Toggle
          leftValue="Buy"
          rightValue="Sell"
          selectedValue={side}
          onPress={setSide}
          widthMode="fullWidth"
        />
      </Sample>
      <Sample label="Toggle with more text than room">
        <Toggle
          leftValue="All that I own in Canada"
          rightValue="All that I own abroad"
          selectedValue="All that I own in Canada"
          onPress={flip}
          variant="Contained"
          leftIconProps={{ name: 'invest' }}
        />
      </Sample>
      <Sample label="Expanded options">
        <View style={{ gap: 8 }}>
          <ExpandedCheckbox isSelected={isOn} onPress={flip} renderContent={content} />
          <ExpandedRadioButton isSelected={isOn} onPress={flip} renderContent={content} />
          <ExpandedRadioButton isSelected={!isOn} hasError onPress={flip} renderContent={content} />
          <ExpandedCheckbox
            testID="folding"
            accordionMode
            isSelected={isOn}
            onPress={flip}
            renderContent={content}
            renderBadgeComponent={() => (
              <Badge type="Positive" variant="SecondaryMedium" text="New" />
            )}
          >
            <Typography variant="BodyS">What is folded away</Typography>
          </ExpandedCheckbox>
          <ExpandedRadioButton
            testID="folding-radio"
            accordionMode
            isSelected={isOn}
            onPress={flip}
            renderContent={content}
          >
            <Typography variant="BodyS">What is folded away</Typography>
          </ExpandedRadioButton>
        </View>
      </Sample>
    </>
  );
}
