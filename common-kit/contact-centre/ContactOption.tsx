import { Divider, Icon } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { Box } from '../boxes/Box';
import { TouchableBox } from '../boxes/TouchableBox';
import { TypographyBox } from '../boxes/TypographyBox';

type ContactOptionProps = {
  label: string;
  /** Shown under the label. */
  children: ReactNode;
  onPress: () => void;
  /** Opens a page. */
  isLink?: boolean;
  testID: string;
};

/** One way to reach the firm. */
export const ContactOption = ({
  label,
  children,
  onPress,
  isLink = false,
  testID,
}: ContactOptionProps) => (
  <>
    <TouchableBox
      accessibilityRole={isLink ? 'link' : 'button'}
      flexDirection="row"
      alignItems="center"
      gap={16}
      py={16}
      onPress={onPress}
      testID={testID}
    >
      <Box flex={1}>
        <TypographyBox>{label}</TypographyBox>
        {children}
      </Box>
      {isLink && <Icon name="launch" size={20} />}
    </TouchableBox>
    <Divider variant="NormalLine" />
  </>
);
