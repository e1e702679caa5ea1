import { View } from 'react-native';
import { Button, type ButtonProps } from '../components/button/Button';
import { Spinner } from '../components/spinner/Spinner';
import { Sample } from './Sample';

const VARIANTS = [
  'Primary',
  'Secondary',
  'Danger',
  'TextPrimary',
  'TextSecondary',
  'TextDanger',
] as const;

const STATES: ButtonProps[] = [
  { title: 'Full width' },
  { title: 'Icon', iconName: 'check', widthSize: 'padding' },
  { title: 'Icon right', iconName: 'check', iconPosition: 'right', size: 'small' },
  { title: 'Disabled', isDisabled: true, size: 'small' },
  { isLoading: true, loadingLabel: 'Loading', size: 'small' },
];

export const ButtonPage = () => (
  <>
    {VARIANTS.map((variant) => (
      <Sample key={variant} label={variant}>
        <View style={{ gap: 8 }}>
          {STATES.map((state, index) => (
            <Button key={index} variant={variant} {...state} />
          ))}
        </View>
      </Sample>
    ))}
    <Sample label="Long titles">
      <View style={{ gap: 8, alignItems: 'center' }}>
        {(['padding', 'multiline'] as const).map((widthSize) => (
          <Button
            key={widthSize}
            title="Withdraw from this account and move on to the next one"
            iconName="check"
            widthSize={widthSize}
          />
        ))}
        <Button title="Centred" widthSize="padding" />
      </View>
    </Sample>
    <Sample label="Spinners">
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Spinner type="indeterminate" size="large" />
        <Spinner type="solid" />
        <Spinner size="small" color="red" />
      </View>
    </Sample>
  </>
);
