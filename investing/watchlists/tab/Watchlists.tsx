import { Box, getTestId, SpinnerBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { ErrorContainer } from '../../home-tabs/list/ErrorContainer';
import { LOCALES, t } from '../../locales/keys';
import { SecurityItem } from '../rows/SecurityItem';
import { EmptyNotice } from './EmptyNotice';
import { useWatchlists, WATCHLIST_ID } from './useWatchlists';
import { WatchlistHeader } from './WatchlistHeader';

const { error: errorTexts, empty } = LOCALES.screens.home.pinnedTabsArea.watchlists;

const idsOf = (base: string) => ({
  title: `${base}-title`,
  description: `${base}-description`,
  cta: `${base}-cta`,
});
const NO_WATCHLIST_ID = idsOf('no-watchlists');
const NO_SECURITIES_ID = idsOf('no-securities');

type WatchlistsProps = { isFocused: boolean; accountProductType?: string };

/** The client's own watchlists, one at a time. */
export function Watchlists({ isFocused, accountProductType }: WatchlistsProps) {
  const { securitiesList, hasSecurities, hasWatchlists, isLoading, ...list } = useWatchlists();
  return (
    <ErrorContainer text={t(errorTexts.watchlists)} error={list.showWatchlistsError}>
      <WatchlistHeader {...list} hasWatchlists={hasWatchlists} testID={WATCHLIST_ID.BASE} />
      {securitiesList.map(({ security, securityUuid, price, marketData }, index) => (
        <Box key={securityUuid} testID={getTestId({ baseId: WATCHLIST_ID.CARD, index })}>
          <SecurityItem
            index={index}
            securityUuid={securityUuid}
            symbol={security.symbol}
            description={security.description}
            price={price}
            isQuotable={security.isQuotable ?? false}
            securityType={security.securityType}
            marketData={marketData}
            isFocused={isFocused}
            watchlistFilterValue="watchlists"
            accountProductType={accountProductType}
          />
        </Box>
      ))}
      {!hasSecurities && isLoading && <SpinnerBox size="medium" alignItems="center" my={40} />}
      {!hasSecurities && !isLoading && !hasWatchlists && (
        <EmptyNotice
          picture={<Icon name="largeListing" size={24} />}
          texts={empty.watchlists}
          variant="Secondary"
          onPress={list.onCreateWatchlist}
          testIDs={NO_WATCHLIST_ID}
        />
      )}
      {!hasSecurities && !isLoading && hasWatchlists && (
        <EmptyNotice
          picture={<Icon name="listAdd" size={24} />}
          texts={empty.securities}
          variant="Secondary"
          onPress={list.onAddSecurityFromEmptyWatchlist}
          testIDs={NO_SECURITIES_ID}
        />
      )}
    </ErrorContainer>
  );
}
