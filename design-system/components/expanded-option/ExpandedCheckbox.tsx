import { useFernlightProvider } from '../../theme/FernlightContext';
import type { FdsColors } from '../../theme/lightColors';
import { CheckboxIndicator } from '../checkbox/CheckboxIndicator';
import { ExpandedOption, type ExpandedOptionProps } from './ExpandedOption';

const BARE_VERTICAL = 10;

type State = { isSelected: boolean; isInactive: boolean; hasError: boolean };

function getBorderColor(colors: FdsColors, { isSelected, isInactive, hasError }: State) {
  if (isInactive) return isSelected ? colors.primary200 : 'transparent';
  if (hasError) return colors.danger500;
  return isSelected ? colors.primary400 : colors.body400;
}

/** An option as a card, of which several can be chosen. */
export function ExpandedCheckbox({
  isSelected,
  hasError = false,
  testID,
  ...props
}: ExpandedOptionProps) {
  const { fdsColors, sizes } = useFernlightProvider().theme;
  const { isDisabled = false } = props;
  const isReadOnly = Boolean(props.isReadOnly || props.isInvalid);
  const state = { isSelected, hasError, isInactive: isDisabled || isReadOnly };
  return (
    <ExpandedOption
      {...props}
      borderColor={getBorderColor(fdsColors, state)}
      barePadding={{ paddingHorizontal: sizes.xxs, paddingVertical: BARE_VERTICAL }}
      testID={testID && `${testID}-touchable`}
      indicator={
        <CheckboxIndicator
          value={isSelected}
          hasError={hasError}
          isDisabled={isDisabled}
          isReadOnly={isReadOnly}
          style={{ marginVertical: sizes.quark, alignSelf: 'flex-start' }}
          testID={testID && `${testID}-checkbox-indicator`}
        />
      }
    />
  );
}
