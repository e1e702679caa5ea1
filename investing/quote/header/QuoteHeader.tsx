import {
  Box,
  formatMoney,
  getTestId,
  getTestIdProps,
  IconButton,
  SpinnerBox,
  TypographyBox,
} from '@tolvar/common-kit';
import Animated from 'react-native-reanimated';
import { HintCard } from '../../education/HintCard';
import { LOCALES, t } from '../../locales/keys';
import type { QuoteDetailsDTO } from '../../market-data/replies';
import { AddToWatchlist } from '../index';
import { type QuoteHeaderOptions, useQuoteHeader } from './useQuoteHeader';

const { symbol: symbolHint, price: priceHint } = LOCALES.education.hints.symbolGeneral;

type QuoteHeaderProps = QuoteHeaderOptions & {
  isRefreshingLocal: boolean;
  baseId: string;
  isLoadingQuoteDetails: boolean;
  quoteDetails?: QuoteDetailsDTO;
};

/** Stays above the page; the symbol appears in it once the large one has scrolled away. */
export function QuoteHeader({
  isRefreshingLocal,
  baseId,
  isLoadingQuoteDetails,
  quoteDetails,
  ...options
}: QuoteHeaderProps) {
  const { colors, symbolOpacity, hintsEnabled, handleCloseModal, onSearch, onEmitQuoteRefresh } =
    useQuoteHeader(options);
  const { symbol, currency, marketData, securityUuid } = quoteDetails ?? {};
  const grey = colors.grey.lvl6;
  return (
    <Box height={56} mx={14} flexDirection="row" alignItems="center" justifyContent="space-between">
      <Animated.View
        style={[
          { position: 'absolute', left: 0, paddingLeft: 48, alignItems: 'flex-start' },
          symbolOpacity,
        ]}
      >
        <HintCard
          py={0}
          hint={{ label: t(symbolHint.label), description: t(symbolHint.description) }}
          parentId={getTestId({ baseId, id: 'description-hint' })}
        >
          <TypographyBox
            variant="Cta2"
            numberOfLines={1}
            {...getTestIdProps({ baseId, id: 'symbol' })}
          >
            {isLoadingQuoteDetails ? '' : symbol || '--'}
          </TypographyBox>
        </HintCard>
        <Box mt={hintsEnabled ? 2 : 0}>
          <HintCard
            py={4}
            hint={{ label: t(priceHint.label), description: t(priceHint.description) }}
            parentId={getTestId({ baseId, id: 'price-hint' })}
          >
            <Box flexDirection="row">
              <TypographyBox
                variant="BodyS"
                color={grey}
                {...getTestIdProps({ baseId, id: 'last-price' })}
              >
                {formatMoney(marketData?.lastPrice || undefined)}
              </TypographyBox>
              <TypographyBox
                variant="BodyS"
                color={grey}
                ml={4}
                {...getTestIdProps({ baseId, id: 'currency' })}
              >
                {currency || '--'}
              </TypographyBox>
            </Box>
          </HintCard>
        </Box>
      </Animated.View>
      {onSearch ? (
        <IconButton
          iconName="search"
          size={40}
          onPress={onSearch}
          testID={getTestId({ baseId, id: 'search' })}
        />
      ) : (
        <Box />
      )}
      <Box flexDirection="row" alignItems="center">
        {isRefreshingLocal ? (
          <SpinnerBox size="small" px={12} />
        ) : (
          <IconButton
            iconName="refresh"
            size={40}
            onPress={onEmitQuoteRefresh}
            testID={getTestId({ baseId, id: 'refresh' })}
          />
        )}
        <AddToWatchlist symbol={symbol} securityUuid={securityUuid} parentId={baseId} size={40} />
        <IconButton
          iconName="clear"
          size={40}
          onPress={handleCloseModal}
          testID={getTestId({ baseId, id: 'close' })}
        />
      </Box>
    </Box>
  );
}
