import { Box, TypographyBox, useAppTheme, useTinyWindowSize } from '@tolvar/common-kit';
import { memo } from 'react';
import type { FundingSource } from '../../api/replies';
import { LOCALES, t } from '../../locales/keys';
import { DEBIT_CARD_ID } from './ids';
import { SourceCard } from './SourceList';

type FundingSourceItemProps = {
  source: FundingSource;
  index: number;
  isSelected: boolean;
  onSelect: (source: FundingSource) => void;
  onRemove: (source: FundingSource) => void;
};

/** A debit card on file. */
export const FundingSourceItem = memo(function FundingSourceItem({
  source,
  index,
  isSelected,
  onSelect,
  onRemove,
}: FundingSourceItemProps) {
  const { red } = useAppTheme().colors;
  const { institutionName, card } = source;
  const isNarrow = useTinyWindowSize();
  return (
    <Box mb={16}>
      <SourceCard
        title={institutionName}
        subTitle={card?.cardNumber?.replace(/.{4}/g, '$& ')}
        subTitleStyle={{ letterSpacing: isNarrow ? 1 : 2 }}
        selected={isSelected}
        onPress={() => onSelect(source)}
        style={card?.isExpired && { backgroundColor: red.lvl1, borderColor: red.lvl5 }}
        onRemove={() => onRemove(source)}
        index={index}
      >
        <Box flexDirection="row" justifyContent="space-between" mt={12}>
          <TypographyBox variant="BodyS" testID={`${DEBIT_CARD_ID.EXPIRY}-${index}`}>
            {t(LOCALES.cardsOptions.expDate, { date: card?.expireDate })}
          </TypographyBox>
          <TypographyBox variant="BodyS" testID={`${DEBIT_CARD_ID.TYPE}-${index}`}>
            {card?.cardType}
          </TypographyBox>
        </Box>
      </SourceCard>
      {card?.isExpired && (
        <TypographyBox
          variant="BodyS"
          color={red.lvl5}
          mt={4}
          testID={`${DEBIT_CARD_ID.EXPIRED}-${index}`}
        >
          {t(LOCALES.cardsOptions.cardExpired)}
        </TypographyBox>
      )}
    </Box>
  );
});
