import {
  ApiVitalityGate,
  Box,
  formatMoney,
  getTestIdProps,
  IconButton,
  TypographyBox,
} from '@tolvar/common-kit';
import { LineChart } from '../../components/kit/LineChart';
import { MarketChangeText } from '../../components/market-change/MarketChangeText';
import { LOCALES, t } from '../../locales/keys';
import type { QuoteDetailsDTO } from '../../market-data/replies';
import { SegmentTabControl } from './SegmentTabControl';
import { useGeneralInfoLandscape } from './useGeneralInfoLandscape';

const baseId = 'general-info-full-screen';
const idOf = (id: string) => getTestIdProps({ baseId, id });

type GeneralInfoLandscapeProps = { securityUuid?: string; quote?: QuoteDetailsDTO };

/** The chart of a price on the whole screen, with all ranges and labelled axes. */
export function GeneralInfoLandscape({ securityUuid, quote }: GeneralInfoLandscapeProps) {
  const info = useGeneralInfoLandscape(securityUuid, quote);
  const { colors, currentPoint, dataSets } = info;
  const grey = colors.grey.lvl6;
  return (
    <Box flex={1}>
      <Box flexDirection="row" py={8}>
        <IconButton iconName="chevronLeft" onPress={info.closeModal} {...idOf('back')} />
        <Box flex={1} mt={4}>
          <Box flexDirection="row" alignItems="baseline">
            <TypographyBox variant="Cta1" {...idOf('symbol')}>
              {quote?.symbol || '--'}
            </TypographyBox>
            <TypographyBox
              variant="BodyM"
              color={grey}
              numberOfLines={1}
              ml={8}
              style={{ flexShrink: 1 }}
              {...idOf('description')}
            >
              {quote?.description || '--'}
            </TypographyBox>
          </Box>
          <Box flexDirection="row">
            <TypographyBox variant="Cta1" {...idOf('last-price')}>
              {formatMoney(currentPoint.closePrice)}
            </TypographyBox>
            <TypographyBox variant="Cta1" ml={4} {...idOf('currency')}>
              {quote?.currency || '--'}
            </TypographyBox>
          </Box>
          {info.selectedHistoryPoint ? (
            <TypographyBox variant="BodyS" color={grey} {...idOf('point-time')}>
              {info.pointTime}
            </TypographyBox>
          ) : (
            <MarketChangeText
              {...info.marketChange}
              variant="BodyS"
              suffix={
                <TypographyBox variant="BodyS" color={grey} {...idOf('suffix')}>
                  {` ${info.sinceWhen}`}
                </TypographyBox>
              }
              parentId={baseId}
            />
          )}
        </Box>
        <Box mt={8}>
          <SegmentTabControl
            tabs={info.chartRanges}
            currentIndex={info.selectedRangeIndex}
            onChange={info.onSelectedRange}
            parentId={`${baseId}-range`}
          />
          <Box flexDirection="row" justifyContent="flex-end" gap={16} mt={8}>
            {info.pointDetails.map(({ key, label, value }) => (
              <Box key={key} flexDirection="row">
                <TypographyBox variant="Note" color={grey} mr={4}>{`${label}:`}</TypographyBox>
                <TypographyBox variant="Note" color={grey} {...idOf(key)}>
                  {value}
                </TypographyBox>
              </Box>
            ))}
          </Box>
        </Box>
      </Box>
      <Box flex={1} pb={12}>
        <ApiVitalityGate
          error={info.error}
          errorMessage={t(LOCALES.common.error.charts)}
          pt={64}
          testID={baseId}
        >
          {!!dataSets[0]?.values.length && (
            <LineChart
              {...info.chartProps}
              dataSets={dataSets}
              spoken={info.spoken}
              onSelect={info.onSelect}
              style={{ flex: 1 }}
              testID={`${baseId}-chart`}
            />
          )}
        </ApiVitalityGate>
      </Box>
    </Box>
  );
}
