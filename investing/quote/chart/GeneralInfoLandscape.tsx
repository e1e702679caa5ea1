import {
  ApiVitalityGate,
  Box,
  formatMoney,
  getTestIdProps,
  IconButton,
  TypographyBox,
  useAppTheme,
} from '@tolvar/common-kit';
import { LineChart } from '../../components/kit/LineChart';
import { MarketChangeText } from '../../components/market-change/MarketChangeText';
import { LOCALES, t } from '../../locales/keys';
import type { QuoteDetailsDTO } from '../../market-data/replies';
import { useModalScreen } from '../../model/navigation';
import { SegmentTabControl } from './SegmentTabControl';
import { useGeneralInfoLandscape } from './useGeneralInfoLandscape';

const baseId = 'general-info-full-screen';
const idOf = (id: string) => getTestIdProps({ baseId, id });

type GeneralInfoLandscapeProps = { securityUuid?: string; quote?: QuoteDetailsDTO };

/** The chart of a price on the whole screen, with all ranges and labelled axes. */
export function GeneralInfoLandscape({ securityUuid, quote }: GeneralInfoLandscapeProps) {
  const { closeModal } = useModalScreen();
  const { price, chart, ranges, pointDetails } = useGeneralInfoLandscape(securityUuid, quote);
  const grey = useAppTheme().colors.grey.lvl6;
  return (
    <Box flex={1}>
      <Box flexDirection="row" py={8}>
        <IconButton iconName="chevronLeft" onPress={closeModal} {...idOf('back')} />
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
              {formatMoney(price.currentPoint.closePrice)}
            </TypographyBox>
            <TypographyBox variant="Cta1" ml={4} {...idOf('currency')}>
              {quote?.currency || '--'}
            </TypographyBox>
          </Box>
          {price.pointTime ? (
            <TypographyBox variant="BodyS" color={grey} {...idOf('point-time')}>
              {price.pointTime}
            </TypographyBox>
          ) : (
            <Box flexDirection="row" flexWrap="wrap" columnGap={4}>
              <MarketChangeText {...price.marketChange} variant="BodyS" parentId={baseId} />
              <TypographyBox variant="BodyS" color={grey} {...idOf('suffix')}>
                {price.sinceWhen}
              </TypographyBox>
            </Box>
          )}
        </Box>
        <Box mt={8}>
          <SegmentTabControl {...ranges} parentId={`${baseId}-range`} />
          <Box flexDirection="row" justifyContent="flex-end" gap={16} mt={8}>
            {pointDetails.map(({ key, label, value }) => (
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
          error={chart.error}
          errorMessage={t(LOCALES.common.error.charts)}
          pt={64}
          testID={baseId}
        >
          {!!chart.dataSets[0]?.values.length && (
            <LineChart
              {...chart.chartProps}
              dataSets={chart.dataSets}
              spoken={chart.spoken}
              onSelect={chart.onSelect}
              style={{ flex: 1 }}
              testID={`${baseId}-chart`}
            />
          )}
        </ApiVitalityGate>
      </Box>
    </Box>
  );
}
