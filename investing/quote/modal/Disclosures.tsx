import { useAnalyticsV2 } from '@tolvar/app';
import { Box } from '@tolvar/common-kit';
import { View, type ViewStyle } from 'react-native';
import { AveragePriceDisclosure } from '../../disclosure/AveragePriceDisclosure';
import { TipRanksDisclaimer } from '../../stock-analysis/TipRanksDisclaimer';
import { SeekingAlphaDisclaimer } from '../sentiment/SeekingAlphaDisclaimer';

type DisclosuresProps = { symbol?: string; parentId: string; style: ViewStyle };

/** Where the page's opinions and averages come from. */
export function Disclosures({ style, ...section }: DisclosuresProps) {
  const { onLogEvent } = useAnalyticsV2();
  const logPress = (name: string) => () =>
    onLogEvent('tolvarmobile_interaction', {
      action: 'click',
      category: 'quote',
      field_name: `quote_${name}`,
    });
  return (
    <>
      <TipRanksDisclaimer
        expandable
        onToggleAnalytics={(isExpanded) => {
          if (isExpanded) logPress('tipranks_disclaimer_view_all')();
        }}
      />
      <Box height={24} />
      <SeekingAlphaDisclaimer {...section} />
      <View style={style}>
        <AveragePriceDisclosure
          mt={16}
          analyticHandlers={{
            onTrigger: logPress('avg_price_disclosure'),
            onEducation: logPress('avg_price_article'),
            onClose: logPress('avg_price_close'),
            onOk: logPress('avg_price_ok'),
          }}
        />
      </View>
    </>
  );
}
