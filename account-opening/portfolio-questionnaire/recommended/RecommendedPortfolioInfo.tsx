import { Box, TypographyBox } from '@tolvar/common-kit';
import { getSriPortfolioType } from '@tolvar/common-kit/portfolio';
import { PortfolioBarChart } from '@tolvar/common-kit/risk-levels';
import { LOCALES, t } from '../../locales/keys';
import { PortfolioProfileType } from '../../model';
import { useIsRetakeQuestionnaire } from '../../retake';
import { usePortfolioQuestionnaireExtraValue } from '../state/context';

const texts = LOCALES.portfolioQuestionnaire.recommendedPortfolio;

export const PORTFOLIO_INFO_ID = {
  TITLE: 'oaa-questionnaire-portfolio-info-title',
  TYPE: 'oaa-questionnaire-portfolio-info-type',
  RISK_LEVEL: 'oaa-questionnaire-portfolio-info-risk-level',
} as const;

const NOTHING = '--';
const BAR_GAP = 2;

export function RecommendedPortfolioInfo() {
  const { portfolioPreview, portfolioType, isRetakeQuestionnaire } = useRecommendedPortfolioInfo();
  const level = portfolioPreview?.currentRiskLevel;
  return (
    <Box>
      <TypographyBox testID={PORTFOLIO_INFO_ID.TITLE}>{t(texts.title)}</TypographyBox>
      <TypographyBox
        variant="DisplayS"
        mt={8}
        accessibilityRole="header"
        testID={PORTFOLIO_INFO_ID.TYPE}
      >
        {portfolioType}
      </TypographyBox>
      <TypographyBox mt={8} testID={PORTFOLIO_INFO_ID.RISK_LEVEL}>
        {t(texts.riskLevel, { level: level ? t(texts.level[level]) : NOTHING })}
      </TypographyBox>
      {isRetakeQuestionnaire && level && (
        <Box mt={16}>
          <PortfolioBarChart
            currentRiskLevel={level}
            previousRiskLevel={portfolioPreview.previousRiskLevel}
            gap={BAR_GAP}
            texts={{
              getLevel: (level) => t(texts.level[level]),
              new: t(texts.new),
              previous: t(texts.previous),
            }}
          />
        </Box>
      )}
    </Box>
  );
}

export function useRecommendedPortfolioInfo() {
  const isRetakeQuestionnaire = useIsRetakeQuestionnaire();
  const portfolioPreview = usePortfolioQuestionnaireExtraValue()?.preview.data;
  const name = portfolioPreview && PortfolioProfileType[portfolioPreview.currentRiskLevel];
  return {
    portfolioPreview,
    portfolioType: (portfolioPreview?.isSRI ? getSriPortfolioType(name) : name) ?? NOTHING,
    isRetakeQuestionnaire,
  };
}
