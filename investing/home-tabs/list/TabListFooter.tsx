import { Box, SpinnerBox } from '@tolvar/common-kit';
import type { ReactNode } from 'react';
import { bubblePadding } from '../../components/bubbles/spacing';
import { DisclosureLink } from '../../disclosure/DisclosureLink';

type TabListFooterProps = {
  testID?: string;
  linkText?: string;
  onLinkPress?: () => void;
  /** The next page is on its way. */
  isLoading?: boolean;
  /** The small print of the tab. */
  children?: ReactNode;
};

export const TabListFooter = ({
  testID,
  linkText,
  onLinkPress = () => undefined,
  isLoading = false,
  children,
}: TabListFooterProps) => (
  <>
    {isLoading && <SpinnerBox />}
    {!isLoading && !!linkText && (
      <DisclosureLink
        testID={testID}
        linkText={linkText}
        onPress={onLinkPress}
        ml={bubblePadding}
      />
    )}
    {children}
    <Box height={bubblePadding} />
  </>
);
