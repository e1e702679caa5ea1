import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../components/button/Button';
import { Chip } from '../components/chip/Chip';
import { DropMenu, POP_UP } from '../components/drop-menu/DropMenu';
import { DropMenuOptions } from '../components/drop-menu/DropMenuOptions';
import { Toast } from '../components/toast/Toast';
import { Typography } from '../text/Typography';
import { useFernlightProvider } from '../theme/FernlightContext';
import { Sample } from './Sample';

const STYLES = ['Regular', 'Outlined', 'Text', 'Alternative'] as const;
const ACCOUNTS = [
  { value: 1, label: 'Margin', iconName: 'invest' },
  { value: 2, label: 'TFSA' },
  { value: 3, label: 'RRSP', isDisabled: true },
];

export function ChipsPage() {
  const { fdsColors } = useFernlightProvider().theme;
  const [value, setValue] = useState<number | undefined>(2);
  const [isOn, setOn] = useState(true);
  const [hasToast, setToast] = useState(false);
  const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 8 } as const;

  return (
    <>
      {STYLES.map((styleType) => (
        <Sample key={styleType} label={styleType}>
          <View style={row}>
            <Chip variant="Actionable" styleType={styleType} text="Action" />
            <Chip
              variant="Filter"
              styleType={styleType}
              text="Filter"
              showCheckIcon
              isPressed={isOn}
              onPress={() => setOn(!isOn)}
            />
            <Chip
              variant="Choice"
              styleType={styleType}
              text="Choice"
              isPressed={isOn}
              onPress={() => setOn(!isOn)}
            />
            <Chip variant="Actionable" styleType={styleType} text="Disabled" isDisabled />
          </View>
          <View style={row}>
            <Chip
              variant="DropDown"
              testID={`account-${styleType}`}
              styleType={styleType}
              placeholder="Account"
              value={value}
              options={ACCOUNTS}
              onOptionPress={(option) => setValue(option.value)}
            />
            <Chip
              variant="DropMenu"
              styleType={styleType}
              text="Menu"
              iconProps={{ name: 'list', iconPosition: 'left' }}
              options={ACCOUNTS}
              onOptionPress={() => undefined}
            />
          </View>
        </Sample>
      ))}
      <Sample label="Values">
        <View style={row}>
          <Chip variant="Profit" text="+1.20%" />
          <Chip variant="Loss" text="-0.40%" size="small" />
          <Chip
            variant="Neutral"
            text="Weekly"
            iconProps={{ name: 'check', iconPosition: 'left' }}
          />
        </View>
      </Sample>
      <Sample label="In a column">
        <View style={{ gap: 8 }}>
          <Chip variant="Actionable" styleType="Outlined" text="As wide as its text" />
          <Chip variant="Neutral" text="As wide as its text" />
        </View>
      </Sample>
      <Sample label="Pop-up menu, toast">
        <DropMenu
          testID="pop-up"
          presentationMode={POP_UP}
          menuContent={
            <DropMenuOptions
              variant="DoubleLine"
              value={value}
              options={ACCOUNTS.map((option) => ({ ...option, description: 'Two lines' }))}
              onOptionPress={(option) => setValue(option.value)}
            />
          }
        >
          <Typography>Press me</Typography>
        </DropMenu>
        <Button testID="toast" title="Toast" size="small" onPress={() => setToast(true)} />
      </Sample>
      <Toast
        isVisible={hasToast}
        onDismiss={() => setToast(false)}
        message="Your order was cancelled."
        iconName="checkCircleOutline"
        textAndIconColor={fdsColors.primary500}
        backgroundColor={fdsColors.primary100}
        rightButtonProps={{ title: 'Undo' }}
        hasDismissButton
      />
    </>
  );
}
