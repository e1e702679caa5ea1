import {
  Box,
  formatMoney,
  getTestIdProps,
  TypographyBox,
  type TypographyBoxProps,
} from '@tolvar/common-kit';
import { memo } from 'react';
import type { ViewStyle } from 'react-native';

type Variant = TypographyBoxProps['variant'];

type PriceProps = {
  price?: number | null;
  currency?: string;
  parentId?: string;
  priceTextVariant?: Variant;
  currencyTextColor?: string;
  currencyTextVariant?: Variant;
  alignItems?: ViewStyle['alignItems'];
};

/** A price and its currency. No security is free, so a price of 0 is shown as missing. */
export const Price = memo(function Price({
  price,
  currency,
  parentId,
  priceTextVariant,
  currencyTextColor,
  currencyTextVariant = 'BodyS',
  alignItems = 'center',
}: PriceProps) {
  const idOf = (id?: string) => getTestIdProps({ parentId, baseId: 'price', id });
  return (
    <Box flexDirection="row" alignItems={alignItems} {...idOf()}>
      <TypographyBox variant={priceTextVariant} {...idOf('last-price')}>
        {price ? formatMoney(price) : '--'}
      </TypographyBox>
      <TypographyBox
        variant={currencyTextVariant}
        color={currencyTextColor}
        ml={4}
        style={{ lineHeight: undefined }}
        {...idOf('currency')}
      >
        {currency || '--'}
      </TypographyBox>
    </Box>
  );
});
