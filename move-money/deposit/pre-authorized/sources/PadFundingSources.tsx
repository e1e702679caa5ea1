import { LOCALES, t } from '../../../locales/keys';
import { SourceList } from '../../cards/SourceList';
import { FundingSourceItem } from './FundingSourceItem';
import { usePadFundingSources } from './usePadFundingSources';

/** Which bank account the money is collected from. */
export function PadFundingSources() {
  const { sources, ...screen } = usePadFundingSources();
  return (
    <SourceList
      title={t(LOCALES.preAuthorizedDeposit.screenName)}
      description={t(LOCALES.preAuthorizedDeposit.description)}
      onBack={screen.goBack}
      onClose={screen.onCloseDepositFlow}
      onPressContinue={screen.onContinue}
      canContinue={screen.canContinue}
      isLoading={screen.isLoading}
      onTryAgain={screen.onTryAgain}
      addCard={{
        title: t(LOCALES.preAuthorizedDeposit.addAccount.title),
        subTitle: t(LOCALES.preAuthorizedDeposit.addAccount.subtitle),
        onPress: screen.onAdd,
      }}
    >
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
    </SourceList>
  );
}
