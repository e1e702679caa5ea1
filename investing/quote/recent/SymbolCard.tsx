import {
  formatMoney,
  getTestId,
  TouchableBox,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { valueColor } from '../../components/kit/valueColor';

type SymbolCardProps = {
  symbol: string;
  lastPrice?: number | null;
  /** Its sign gives the price its colour. */
  priceChangeAmount?: number | null;
  onPress: () => void;
  parentId: string;
};

function SymbolCard({ symbol, lastPrice, priceChangeAmount, onPress, parentId }: SymbolCardProps) {
  const { colors, dark } = useAppTheme();
  const testID = getTestId({ parentId, baseId: 'symbol' });
  return (
    <TouchableBox onPress={onPress} testID={testID}>
      <TypographyBox variant="Cta2" numberOfLines={1} testID={`${testID}-name`}>
        {symbol}
      </TypographyBox>
      <TypographyBox
        variant="Note"
        color={valueColor(priceChangeAmount, colors, dark)}
        testID={`${testID}-value`}
      >
        {formatMoney(lastPrice)}
      </TypographyBox>
    </TouchableBox>
  );
}

export { SymbolCard as Symbol };
