import {
  ApiVitalityGate,
  Box,
  Freeze,
  getTestId,
  getTestIdProps,
  IconButton,
  LoadingView,
  TypographyBox,
  useRefreshListener,
} from '@tolvar/common-kit';
import { LineChart } from '../../components/kit/LineChart';
import { MarketChangeText } from '../../components/market-change/MarketChangeText';
import { Price } from '../../components/market-change/Price';
import { HintCard } from '../../education/HintCard';
import { LOCALES, t } from '../../locales/keys';
import type { QuoteDetailsDTO } from '../../market-data/replies';
import { CHART_BOTTOM_EXTENSION } from '../../market-data/useChartData';
import { refreshGroup } from '../../model/refreshGroup';
import { CHART_HEIGHT, CHART_MIN_HEIGHT } from './constants';
import { SegmentTabControl } from './SegmentTabControl';
import { useGeneralInfoPortrait } from './useGeneralInfoPortrait';

const baseId = 'general-info';

const { extendedHours } = LOCALES.quote.generalInfo.since;

type GeneralInfoProps = {
  symbol?: string;
  data?: QuoteDetailsDTO;
  isLoadingQuoteData: boolean;
  securityUuid?: string;
  /** The page scrolls, and no finger selects a point. */
  swipeEnabled: boolean;
  setSwipeState: (isEnabled: boolean) => void;
  parentId?: string;
};

type Info = ReturnType<typeof useGeneralInfoPortrait>;
type PartProps = { info: Info; data?: QuoteDetailsDTO; parentId?: string };

/** What a security costs, and how its price went. */
export function GeneralInfo({
  symbol,
  data,
  isLoadingQuoteData,
  securityUuid,
  swipeEnabled,
  setSwipeState,
  parentId,
}: GeneralInfoProps) {
  const info = useGeneralInfoPortrait({ symbol, securityUuid, data, setSwipeState });
  useRefreshListener('historicalData', info.onRefresh, refreshGroup.QuoteDetails);
  return (
    <Box>
      {isLoadingQuoteData && (
        <LoadingView isLoading absolutePosition transparent parentId={parentId} />
      )}
      <Box minHeight={CHART_MIN_HEIGHT} mx={24} mb={info.hintsEnabled ? 8 : 0}>
        <Freeze freeze={isLoadingQuoteData}>
          <SecurityName info={info} data={data} parentId={parentId} />
          <CurrentPrice info={info} data={data} parentId={parentId} />
          {info.isExtendedHours && <ExtendedHours info={info} data={data} parentId={parentId} />}
        </Freeze>
      </Box>
      <PriceChart info={info} swipeEnabled={swipeEnabled} parentId={parentId} />
    </Box>
  );
}

const getHint = ({ hintLocaleBase }: Info, name: keyof Info['hintLocaleBase']) => ({
  label: t(hintLocaleBase[name].label),
  description: t(hintLocaleBase[name].description),
});

function SecurityName({ info, data, parentId }: PartProps) {
  const idOf = (id: string) => ({ parentId, baseId, id });
  return (
    <>
      <HintCard hint={getHint(info, 'symbol')} parentId={getTestId(idOf('symbol-hint'))}>
        <TypographyBox
          variant="Cta2"
          role="heading"
          numberOfLines={1}
          {...getTestIdProps(idOf('symbol'))}
        >
          {data?.symbol || '--'}
        </TypographyBox>
      </HintCard>
      <HintCard hint={getHint(info, 'symbolName')} parentId={getTestId(idOf('description-hint'))}>
        <TypographyBox
          variant="BodyS"
          numberOfLines={info.hintsEnabled ? 1 : 2}
          {...getTestIdProps(idOf('description'))}
        >
          {data?.description?.toUpperCase() || '--'}
        </TypographyBox>
      </HintCard>
    </>
  );
}

function CurrentPrice({ info, data, parentId }: PartProps) {
  const idOf = (id: string) => ({ parentId, baseId, id });
  return (
    <Box alignItems="center" mt={12}>
      <HintCard
        fullWidth
        centredContent
        hint={getHint(info, 'price')}
        parentId={getTestId(idOf('price-hint'))}
      >
        <Price
          price={info.currentPoint.closePrice}
          currency={data?.currency ?? undefined}
          priceTextVariant="DisplayL"
          alignItems="baseline"
          parentId={getTestId({ parentId, baseId })}
        />
      </HintCard>
      {info.selectedHistoryPoint ? (
        <HintCard
          fullWidth
          centredContent
          hint={getHint(info, 'priceChange')}
          parentId={getTestId(idOf('point-time-hint'))}
        >
          <TypographyBox variant="BodyS" {...getTestIdProps(idOf('point-time'))}>
            {info.pointTime}
          </TypographyBox>
        </HintCard>
      ) : (
        <HintCard
          fullWidth
          centredContent
          hint={getHint(info, 'priceChange')}
          parentId={getTestId(idOf('market-change-hint'))}
        >
          <MarketChangeText
            {...info.marketChange}
            variant="BodyS"
            suffix={
              <TypographyBox variant="BodyS" testID={`${baseId}-suffix`}>
                {` ${info.sinceWhen}`}
              </TypographyBox>
            }
            parentId={getTestId({ parentId, baseId })}
          />
        </HintCard>
      )}
    </Box>
  );
}

/** Keeps its room while it can't be seen, so that the chart stays where it is. */
function ExtendedHours({ info, data, parentId }: PartProps) {
  const { colors, extendedHoursTranslationKey: key } = info;
  const { marketData } = data ?? {};
  const ids = { parentId, baseId, id: 'extended-hours' };
  return (
    <Box
      mt={16}
      alignItems="flex-start"
      opacity={info.enabledExtendedHours ? 1 : 0}
      aria-hidden={!info.enabledExtendedHours}
      {...getTestIdProps(ids)}
    >
      <Price
        price={marketData?.afterHourLastPrice}
        currency={marketData?.currency ?? undefined}
        priceTextVariant="DisplayS"
        currencyTextColor={colors.grey.lvl6}
        alignItems="baseline"
        parentId={getTestId(ids)}
      />
      <MarketChangeText
        value={marketData?.afterHourPriceChangeAmount}
        percent={marketData?.afterHourPriceChangePercent}
        variant="BodyS"
        suffix={
          <TypographyBox variant="BodyS" testID={`${baseId}-extended-hours-suffix`}>
            {` ${key && t(extendedHours[key])}`}
          </TypographyBox>
        }
        parentId={getTestId(ids)}
      />
    </Box>
  );
}

function PriceChart({
  info,
  swipeEnabled,
  parentId,
}: Omit<PartProps, 'data'> & { swipeEnabled: boolean }) {
  const { colors, dataSets, chartProps, hintsEnabled } = info;
  return (
    <Box height={CHART_HEIGHT} pt={4} testID={`${baseId}-chart-container`}>
      <Freeze freeze={info.isLoading}>
        <ApiVitalityGate
          error={info.error}
          errorMessage={t(LOCALES.common.error.charts)}
          flex={1}
          justifyContent="center"
          my={0}
          mb={CHART_BOTTOM_EXTENSION}
          testID={baseId}
        >
          {!!dataSets[0]?.values.length && (
            <LineChart
              {...chartProps}
              dataSets={dataSets}
              dragEnabled={!swipeEnabled}
              touchEnabled={!hintsEnabled}
              spoken={hintsEnabled ? undefined : info.spoken}
              onSelect={info.onSelect}
              onLongPress={info.onLongPress}
              onPressOut={info.onPressOut}
              style={{ flex: 1 }}
              testID={getTestId({ parentId, baseId, id: 'chart' })}
            />
          )}
        </ApiVitalityGate>
      </Freeze>
      {hintsEnabled && (
        <Box position="absolute" top={24} left={24} right={24}>
          <HintCard
            fullWidth
            hint={getHint(info, 'priceChart')}
            parentId={getTestId({ parentId, baseId, id: 'chart-hint' })}
          >
            <Box height={160} />
          </HintCard>
        </Box>
      )}
      <Box
        position="absolute"
        bottom={24}
        left={24}
        right={24}
        flexDirection="row"
        alignItems="center"
      >
        <SegmentTabControl
          tabs={info.chartRanges}
          currentIndex={info.selectedRangeIndex}
          onChange={info.onSelectedRange}
          fullWidth
          parentId={`${baseId}-range`}
        />
        <IconButton
          iconName="fullscreen"
          size={32}
          iconColor={colors.grey.lvl7}
          ml={8}
          onPress={info.openFullScreen}
          testID={getTestId({ parentId, baseId, id: 'fullscreen' })}
        />
      </Box>
    </Box>
  );
}
