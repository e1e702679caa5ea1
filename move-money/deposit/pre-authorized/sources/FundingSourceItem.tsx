import { Box, useAppTheme } from '@tolvar/common-kit';
import { MessageBox } from '@tolvar/design-system';
import { memo } from 'react';
import type { EftFundingSource } from '../../../api/replies';
import { LOCALES, t } from '../../../locales/keys';
import { SourceCard } from '../../cards/SourceList';

type FundingSourceItemProps = {
  source: EftFundingSource;
  index: number;
  isSelected: boolean;
  /** The account to fund takes no money in this currency. */
  isDisabled: boolean;
  onSelect: (source: EftFundingSource) => void;
  onRemove: (source: EftFundingSource) => void;
};

/** A bank account on file. */
export const FundingSourceItem = memo(function FundingSourceItem({
  source,
  index,
  isSelected,
  isDisabled,
  onSelect,
  onRemove,
}: FundingSourceItemProps) {
  const { grey } = useAppTheme().colors;
  const { institutionName, bankAccount } = source;
  const textStyle = isDisabled && { color: grey.lvl6 };
  return (
    <Box mb={16}>
      <SourceCard
        title={institutionName}
        titleStyle={textStyle}
        subTitle={t(LOCALES.preAuthorizedDeposit.cardSubtitle, {
          number: bankAccount?.accountNumber,
          currencyCode: bankAccount?.currencyCode,
        })}
        subTitleStyle={textStyle}
        selected={isSelected}
        onPress={isDisabled ? undefined : () => onSelect(source)}
        style={isDisabled && { backgroundColor: grey.lvl2, borderColor: grey.lvl2 }}
        onRemove={() => onRemove(source)}
        index={index}
      >
        {isDisabled && (
          <Box mt={12}>
            <MessageBox
              type="warning"
              iconName="cautionOutline"
              content={t(LOCALES.padAddBankAccount.respCadWarning)}
            />
          </Box>
        )}
      </SourceCard>
    </Box>
  );
});
