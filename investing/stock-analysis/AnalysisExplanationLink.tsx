import { useAnalyticsV2 } from '@tolvar/app';
import { Box, type BoxProps, useAnalytics, useInAppBrowser } from '@tolvar/common-kit';
import { DisclosureLink } from '../disclosure/DisclosureLink';
import { LOCALES, t } from '../locales/keys';
import { INVESTING_LINKS } from '../model/links';
import { TipRanksLogoBig } from './TipRanksLogo';

type AnalysisExplanationLinkProps = {
  symbol: string;
  hasLogo?: boolean;
  alignItems?: BoxProps['alignItems'];
};

function useAnalysisExplanationLink({ symbol }: { symbol: string }) {
  const { onLogEvent } = useAnalyticsV2();
  const { onLogLinkClickInAppEvent } = useAnalytics();
  const { openInAppBrowser } = useInAppBrowser();
  function openAnalysisLink() {
    onLogEvent('tolvarmobile_interaction', {
      action: 'click',
      category: 'quote',
      subcategory: symbol,
      field_name: 'quote_sentiment_analysis_what_does_this_analysis_mean',
    });
    void openInAppBrowser(INVESTING_LINKS.whatAnalysisMean);
    onLogLinkClickInAppEvent(INVESTING_LINKS.whatAnalysisMean);
  }
  return { openAnalysisLink };
}

export function AnalysisExplanationLink({
  symbol,
  hasLogo = false,
  alignItems,
}: AnalysisExplanationLinkProps) {
  const { openAnalysisLink } = useAnalysisExplanationLink({ symbol });
  return (
    <Box justifyContent="center" alignItems={alignItems}>
      {hasLogo && <TipRanksLogoBig />}
      <DisclosureLink
        linkText={t(LOCALES.tipRanks.analysisExplanationLink)}
        onPress={openAnalysisLink}
      />
    </Box>
  );
}
