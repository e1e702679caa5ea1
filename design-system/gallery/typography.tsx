import { Typography, TypographyVariants } from '../text/Typography';

export const TypographyPage = () =>
  Object.values(TypographyVariants).map((variant) => (
    <Typography key={variant} variant={variant}>
      {variant} 1,234.56
    </Typography>
  ));
