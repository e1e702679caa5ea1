import { useAnalyticsV2 } from '@tolvar/app';
import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { LOCALES, t } from '../../locales/keys';
import { Disclaimer } from '../../stock-analysis/Disclaimer';
import { SeekingAlphaLogo } from './SeekingAlphaLogo';

const SEEKING_ALPHA_DISCLAIMER_ID = {
  TITLE: 'seeking-alpha-disclaimer-title',
  TEXT: 'seeking-alpha-disclaimer-text',
  LINK: 'seeking-alpha-disclaimer-link',
};

const texts = LOCALES.seekingAlpha.disclaimer;

function useSeekingAlphaDisclaimer(symbol?: string) {
  const { colors } = useAppTheme();
  const { onLogEvent } = useAnalyticsV2();
  function onToggleAnalytics(opened: boolean) {
    if (!opened) return;
    onLogEvent('tolvarmobile_interaction', {
      action: 'click',
      category: 'quote',
      subcategory: symbol,
      field_name: 'quote_alpha_disclaimer_view_all',
    });
  }
  return { colors, onToggleAnalytics };
}

export function SeekingAlphaDisclaimer({ symbol }: { symbol?: string }) {
  const { colors, onToggleAnalytics } = useSeekingAlphaDisclaimer(symbol);
  return (
    <Disclaimer
      expandable
      title={t(texts.title)}
      text={t(texts.text)}
      testIds={SEEKING_ALPHA_DISCLAIMER_ID}
      onToggleAnalytics={onToggleAnalytics}
    >
      <Box flexDirection="row" alignItems="center" mt={8}>
        <TypographyBox variant="BodyS" color={colors.textSecondary} mr={8}>
          {t(texts.poweredBy)}
        </TypographyBox>
        <SeekingAlphaLogo width={84} height={16} />
      </Box>
    </Disclaimer>
  );
}
