import { Box, TypographyBox } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { tabListStyles } from './styles';

export const LIST_ERROR_TEST_ID = {
  TEXT: 'self-directed-account-error-component-test-id-text',
} as const;

type ErrorContainerProps = {
  text: string;
  error?: unknown;
  children?: ReactNode;
  /** Stays at the end of the page where the list is missing. */
  FooterComponent?: ReactNode;
};

/** Around a tab: tells in place of it that it couldn't be loaded. */
export function ErrorContainer({ text, error, children, FooterComponent }: ErrorContainerProps) {
  if (!error) return children;
  return (
    <Box flex={1}>
      <Box alignItems="center" justifyContent="center" px={24} py={40}>
        <Icon name="infoOutline" size={24} />
        <TypographyBox
          variant="BodyS"
          mt={12}
          style={{ textAlign: 'center' }}
          testID={LIST_ERROR_TEST_ID.TEXT}
        >
          {text}
        </TypographyBox>
      </Box>
      <Box style={tabListStyles.footerContainer}>{FooterComponent}</Box>
    </Box>
  );
}
