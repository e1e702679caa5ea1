import { Box, IconButton, useAppTheme } from '@tolvar/common-kit';
import { MessageBox } from '@tolvar/design-system';
import { memo } from 'react';
import type { EftFundingSource } from '../../../api/replies';
import { MoneyCard, MoneyCardType } from '../../../components/MoneyCard';
import { useTypedTranslation } from '../../../locales/useTypedTranslation';
import { DEBIT_CARD_ID } from '../../cards/ids';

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
  const { t } = useTypedTranslation();
  const { grey } = useAppTheme().colors;
  const { institutionName, bankAccount } = source;
  const textStyle = isDisabled && { color: grey.lvl6 };
  return (
    <Box mb={16}>
      <MoneyCard
        type={MoneyCardType.Selection}
        title={institutionName}
        titleStyle={textStyle}
        subTitle={t('preAuthorizedDeposit.cardSubtitle', {
          number: bankAccount?.accountNumber,
          currencyCode: bankAccount?.currencyCode,
        })}
        subTitleStyle={textStyle}
        selected={isSelected}
        onPress={isDisabled ? undefined : () => onSelect(source)}
        style={isDisabled && { backgroundColor: grey.lvl2, borderColor: grey.lvl2 }}
        rightIcon={
          <IconButton
            iconName="deleteOutline"
            onPress={() => onRemove(source)}
            testID={`${DEBIT_CARD_ID.DELETE}-${index}`}
          />
        }
        testIdsCard={DEBIT_CARD_ID.CARD}
        index={index}
      >
        {isDisabled && (
          <Box mt={12}>
            <MessageBox
              type="warning"
              iconName="cautionOutline"
              content={t('padAddBankAccount.respCadWarning')}
            />
          </Box>
        )}
      </MoneyCard>
    </Box>
  );
});
