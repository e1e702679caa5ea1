import { Box, TypographyBox } from '@tolvar/common-kit';
import type { ReactElement } from 'react';

const baseId = 'oaa-questionnaire-calculator-summary';
export const CALCULATOR_SUMMARY_ID = {
  TITLE: `${baseId}-total-title`,
  FORMULA: `${baseId}-total-formula`,
  CURRENCY_SIGN: `${baseId}-total-value-currency-sign`,
  VALUE: `${baseId}-total-value`,
  CURRENCY: `${baseId}-total-value-currency`,
} as const;

type CalculatorSummaryProps = {
  iconElement?: ReactElement;
  title: string;
  formula?: string;
  /** Shown as it is given. */
  value: string;
};

/** What several amounts add up to. */
export const CalculatorSummary = ({
  iconElement,
  title,
  formula,
  value,
}: CalculatorSummaryProps) => (
  <Box my={24}>
    {iconElement}
    <TypographyBox variant="Cta1" mt={iconElement && 16} testID={CALCULATOR_SUMMARY_ID.TITLE}>
      {title}
    </TypographyBox>
    {formula ? (
      <TypographyBox variant="BodyS" mt={4} testID={CALCULATOR_SUMMARY_ID.FORMULA}>
        {formula}
      </TypographyBox>
    ) : null}
    <Box flexDirection="row" alignItems="flex-end" mt={16}>
      <TypographyBox testID={CALCULATOR_SUMMARY_ID.CURRENCY_SIGN}>$</TypographyBox>
      <TypographyBox variant="DisplayS" mx={12} testID={CALCULATOR_SUMMARY_ID.VALUE}>
        {value}
      </TypographyBox>
      <TypographyBox testID={CALCULATOR_SUMMARY_ID.CURRENCY}>CAD</TypographyBox>
    </Box>
  </Box>
);
