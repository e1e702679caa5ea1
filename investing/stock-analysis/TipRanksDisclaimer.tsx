import { Box, TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { LOCALES, t } from '../locales/keys';
import { Disclaimer } from './Disclaimer';
import { TipRanksLogoSmall } from './TipRanksLogo';

const TIP_RANKS_ID = { TITLE: 'tip-ranks-title', TEXT: 'tip-ranks-text', LINK: 'tip-ranks-link' };

type TipRanksDisclaimerProps = {
  expandable?: boolean;
  px?: number;
  onToggleAnalytics?: (opened: boolean) => void;
};

export function TipRanksDisclaimer(props: TipRanksDisclaimerProps) {
  const { textSecondary } = useAppTheme().colors;
  const { title, text, poweredBy } = LOCALES.tipRanks.disclaimer;
  return (
    <Disclaimer {...props} title={t(title)} text={t(text)} testIds={TIP_RANKS_ID}>
      <Box flexDirection="row" alignItems="center" mt={8}>
        <TypographyBox variant="BodyS" color={textSecondary} mr={8}>
          {t(poweredBy)}
        </TypographyBox>
        <TipRanksLogoSmall />
      </Box>
    </Disclaimer>
  );
}
