import { Box, SpinnerBox } from '@tolvar/common-kit';
import { ErrorContainer } from '../../home-tabs/list/ErrorContainer';
import { LOCALES, t } from '../../locales/keys';
import type { TrendingStocksType, TrendingSymbolsType } from '../../market-data/trending';
import { TipRanksDisclaimer } from '../../stock-analysis/TipRanksDisclaimer';

import { SecurityItem } from '../rows/SecurityItem';
import { EmptyNotice } from './EmptyNotice';
import { Logo } from './Logo';
import { useTrendingStocks } from './useTrendingStocks';

const TRENDING_STOCKS_ID = {
  title: 'trending-stocks-disabled-title',
  description: 'trending-stocks-disabled-description',
  cta: 'trending-stocks-enable',
};

const {
  error: errorTexts,
  empty,
  trendingDisabled,
} = LOCALES.screens.home.pinnedTabsArea.watchlists;

type TrendingStocksProps = {
  chipFilter: TrendingStocksType | TrendingSymbolsType;
  isFocused: boolean;
  accountProductType?: string;
};

export function TrendingStocks({ chipFilter, isFocused, accountProductType }: TrendingStocksProps) {
  const { stocks, isRated, isLoading, error, ...list } = useTrendingStocks(chipFilter);
  if (list.isDisabled) {
    return (
      <EmptyNotice
        picture={<Logo width={56} height={30} />}
        texts={trendingDisabled}
        onPress={list.onEnableTool}
        testIDs={TRENDING_STOCKS_ID}
      />
    );
  }
  if (isLoading && !stocks.length) return <SpinnerBox size="medium" alignItems="center" my={40} />;
  return (
    <ErrorContainer
      text={t(error ? errorTexts.trending : empty.trending.title)}
      error={error || !stocks.length}
    >
      {stocks.map(({ securityUuid, symbol, description, companyName, ...stock }, index) => (
        <SecurityItem
          key={securityUuid ?? symbol}
          index={index}
          securityUuid={securityUuid}
          symbol={symbol}
          description={isRated ? companyName?.toUpperCase() : description?.toUpperCase() || '--'}
          price={stock.price}
          isQuotable={!!securityUuid}
          marketData={stock.marketData}
          isFocused={isFocused}
          watchlistFilterValue={chipFilter}
          accountProductType={accountProductType}
        />
      ))}
      {isRated && (
        <Box mt={24} mb={16}>
          <TipRanksDisclaimer px={16} onToggleAnalytics={list.onToggleDisclaimerAnalytics} />
        </Box>
      )}
    </ErrorContainer>
  );
}
