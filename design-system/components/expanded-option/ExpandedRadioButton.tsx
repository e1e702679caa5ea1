import { useFernlightProvider } from '../../theme/FernlightContext';
import type { FdsColors } from '../../theme/lightColors';
import { RadioIndicator } from '../radio/RadioIndicator';
import { getRadioState, type RadioState } from '../radio/radioLook';
import { ExpandedOption, type ExpandedOptionProps } from './ExpandedOption';

const BORDER: Record<RadioState, keyof FdsColors> = {
  'default-unselected': 'body500',
  'default-selected': 'primary500',
  'readonly-selected': 'primary300',
  'disabled-selected': 'primary300',
  'readonly-unselected': 'body200',
  'disabled-unselected': 'body200',
  'error-selected': 'danger500',
  'error-unselected': 'danger500',
};

/** An option as a card, of which one can be chosen. */
export function ExpandedRadioButton({
  isSelected,
  hasError = false,
  testID,
  ...props
}: ExpandedOptionProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  const { isDisabled = false } = props;
  const isReadOnly = Boolean(props.isReadOnly || props.isInvalid);
  const flags = { isActive: isSelected, isDisabled, isReadOnly, hasError };
  return (
    <ExpandedOption
      {...props}
      borderColor={fdsColors[BORDER[getRadioState(flags)]]}
      testID={testID && `${testID}-touchable`}
      arrowTestID={testID && `${testID}-arrow-icon`}
      indicator={
        <RadioIndicator
          {...flags}
          style={{ marginVertical: sizes.quark, alignSelf: 'flex-start' }}
          testID={testID && `${testID}-radio-indicator`}
        />
      }
    />
  );
}
