import { Box, getTestId, space, TouchableBox } from '@tolvar/common-kit';
import { Chip } from '@tolvar/design-system';
import type { StyleProp, ViewStyle } from 'react-native';
import { LOCALES, t } from '../../locales/keys';
import { getChipVariant, getMarketChange, type MarketChangeData } from './texts';

export const CHIP_MIN_WIDTH = space[56];

type ChipPnLProps = {
  text?: string;
  /** Its sign gives the colours. */
  value?: number | null;
  onPress?: () => void;
  size?: 'medium' | 'small';
  isDisabled?: boolean;
  minWidth?: number;
  justifyContent?: ViewStyle['justifyContent'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ChipPnL({
  value,
  onPress,
  minWidth = CHIP_MIN_WIDTH,
  justifyContent,
  style,
  testID,
  ...props
}: ChipPnLProps) {
  return (
    <TouchableBox testID={testID} onPress={onPress} disabled={!onPress}>
      <Box style={{ pointerEvents: 'none' }}>
        <Chip
          {...props}
          variant={getChipVariant(value)}
          style={[{ minWidth, justifyContent: justifyContent ?? 'center' }, style]}
          testingIDs={{
            label: testID && `${testID}-label`,
            leftIcon: testID && `${testID}-leftIcon`,
            rightIcon: testID && `${testID}-rightIcon`,
          }}
        />
      </Box>
    </TouchableBox>
  );
}

type MarketChangeProps = Omit<
  ChipPnLProps,
  'text' | 'value' | 'testID' | 'style' | 'isDisabled'
> & {
  isQuotable: boolean;
  marketData?: MarketChangeData | null;
  tipValue?: string;
  /** Off for data that is in percent already. */
  multiplyPercentage?: boolean;
  boxStyles?: StyleProp<ViewStyle>;
  parentId?: string;
};

export function useMarketChange(
  isQuotable: boolean,
  marketData: MarketChangeData | null | undefined,
  tipValue = 'dollar',
  multiplyPercentage = true,
) {
  const today = t(LOCALES.common.time.today);
  return getMarketChange(isQuotable, marketData, tipValue, multiplyPercentage, today);
}

export function MarketChange({
  isQuotable,
  marketData,
  tipValue,
  multiplyPercentage,
  boxStyles,
  parentId,
  ...props
}: MarketChangeProps) {
  const { value, change } = useMarketChange(isQuotable, marketData, tipValue, multiplyPercentage);
  return (
    <ChipPnL
      {...props}
      text={change}
      value={value}
      isDisabled={!isQuotable || !props.onPress}
      style={boxStyles}
      testID={getTestId({ parentId, baseId: 'price-change', id: 'change' })}
    />
  );
}
