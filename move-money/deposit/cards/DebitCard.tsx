import { Box } from '@tolvar/common-kit';
import { Container } from '../../components/Container';
import { AddCard } from './AddCard';
import { FundingSourceItem } from './FundingSourceItem';
import { DEBIT_CARD_ID } from './ids';
import { useDebitCard } from './useDebitCard';

/** Which debit card pays. */
export function DebitCard() {
  const { t, cards, chosen, ...screen } = useDebitCard();
  return (
    <Container
      title={t('cardsOptions.screenName')}
      description={t('cardsOptions.description')}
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
        {cards.map((card, index) => (
          <FundingSourceItem
            key={card.id}
            source={card}
            index={index}
            isSelected={!!chosen && card.fundingSourceId === chosen.fundingSourceId}
            onSelect={screen.onSelect}
            onRemove={screen.onRemove}
          />
        ))}
        <AddCard
          title={t('cardsOptions.addDebitCard.title')}
          subTitle={t('cardsOptions.addDebitCard.subtitle')}
          onPress={screen.onAdd}
        />
      </Box>
    </Container>
  );
}
