import { Typography, type TypographyProps } from '@tolvar/design-system';
import { memo } from 'react';
import { type TextShorthands, takeTextStyle } from './boxStyles';

export type TypographyBoxProps = Omit<TypographyProps, keyof TextShorthands> & TextShorthands;

export const TypographyBox = memo(function TypographyBox({
  variant = 'BodyM',
  style,
  children,
  ...props
}: TypographyBoxProps) {
  const { textStyle, rest } = takeTextStyle(props);
  return (
    <Typography {...rest} variant={variant} style={[textStyle, style]}>
      {children}
    </Typography>
  );
});
