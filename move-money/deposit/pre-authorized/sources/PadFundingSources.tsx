import { Box } from '@tolvar/common-kit';
import { Container } from '../../../components/Container';
import { AddCard } from '../../cards/AddCard';
import { DEBIT_CARD_ID } from '../../cards/ids';
import { FundingSourceItem } from './FundingSourceItem';
import { usePadFundingSources } from './usePadFundingSources';

/** Which bank account the money is collected from. */
export function PadFundingSources() {
  const { t, sources, ...screen } = usePadFundingSources();
  return (
    <Container
      title={t('preAuthorizedDeposit.screenName')}
      description={t('preAuthorizedDeposit.description')}
      onBack={screen.goBack}
      onClose={screen.onCloseDepositFlow}
      onPressContinue={screen.onContinue}
      disabledContinue={!screen.canContinue}
      isLoading={screen.isLoading}
      testIdBackButton={DEBIT_CARD_ID.BACK}
      testIdLoading={DEBIT_CARD_ID.LOADING}
      testIdDescription={DEBIT_CARD_ID.TITLE}
      testIdContinueButton={DEBIT_CARD_ID.CONTINUE}
    >
      <Box mt={24}>
        {sources.map((source, index) => (
          <FundingSourceItem
            key={String(source.eftCrmId)}
            source={source}
            index={index}
            isSelected={screen.isSelected(source)}
            isDisabled={screen.isDisabled(source)}
            onSelect={screen.onSelect}
            onRemove={screen.onRemove}
          />
        ))}
        <AddCard
          title={t('preAuthorizedDeposit.addAccount.title')}
          subTitle={t('preAuthorizedDeposit.addAccount.subtitle')}
          onPress={screen.onAdd}
        />
      </Box>
    </Container>
  );
}
