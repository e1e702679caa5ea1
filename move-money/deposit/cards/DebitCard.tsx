import { LOCALES, t } from '../../locales/keys';
import { FundingSourceItem } from './FundingSourceItem';
import { SourceList } from './SourceList';
import { useDebitCard } from './useDebitCard';

/** Which debit card pays. */
export function DebitCard() {
  const { cards, chosen, ...screen } = useDebitCard();
  return (
    <SourceList
      title={t(LOCALES.cardsOptions.screenName)}
      description={t(LOCALES.cardsOptions.description)}
      onBack={screen.goBack}
      onClose={screen.onCloseDepositFlow}
      onPressContinue={screen.onContinue}
      canContinue={screen.canContinue}
      isLoading={screen.isLoading}
      onTryAgain={screen.onTryAgain}
      addCard={{
        title: t(LOCALES.cardsOptions.addDebitCard.title),
        subTitle: t(LOCALES.cardsOptions.addDebitCard.subtitle),
        onPress: screen.onAdd,
      }}
    >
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
    </SourceList>
  );
}
