import { Box, type BoxProps, TypographyBox, type TypographyBoxProps } from '@tolvar/common-kit';
import { Link } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { HintCard } from '../../education/HintCard';
import type { Hint } from '../../education/hint';
import { LOCALES, t } from '../../locales/keys';
import { bubbleHeaderMargin } from './spacing';

const baseId = 'bubble-title';

const join = (...parts: (string | undefined)[]) => parts.filter(Boolean).join('-');

export const createTestID = (base: string, id: string | undefined, suffix: string) =>
  join(base, id, suffix.toLowerCase().replace(' ', '-'));

type BubbleTitleProps = Omit<BoxProps, 'mx'> & {
  title: string;
  button?: { label?: string; onPress: () => void };
  hint?: Hint;
  variant?: TypographyBoxProps['variant'];
  children?: ReactNode;
};

export function BubbleTitle({
  title,
  button,
  hint,
  testID,
  variant = 'Cta1',
  px,
  children,
  ...props
}: BubbleTitleProps) {
  const text = (
    <TypographyBox
      variant={variant}
      numberOfLines={1}
      testID={createTestID(baseId, testID, 'title')}
    >
      {title}
    </TypographyBox>
  );
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      px={px ?? bubbleHeaderMargin}
      py={8}
      {...props}
    >
      {hint ? (
        <HintCard hint={hint} fullWidth parentId={join(testID, baseId, 'title')}>
          {text}
        </HintCard>
      ) : (
        text
      )}
      {button && (
        <Link
          textSize="small"
          textTypeStyle="SemiBold"
          onPress={button.onPress}
          testID={join(testID, baseId)}
        >
          {button.label || t(LOCALES.common.seeAll)}
        </Link>
      )}
      {children}
    </Box>
  );
}
