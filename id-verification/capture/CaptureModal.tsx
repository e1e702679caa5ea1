import { Box, IS_ANDROID } from '@tolvar/common-kit';
import { Modal } from '@tolvar/design-system';
import type { ReactNode } from 'react';

type Props = { isOpen: boolean; children: ReactNode; buttons: ReactNode; testID: string };

/** Covers the whole screen when a picture wasn't taken. Its buttons are the only way out. */
export const CaptureModal = ({ isOpen, children, buttons, testID }: Props) => (
  <Modal
    variant="base"
    isModalOpen={isOpen}
    testID={testID}
    renderBody={() => (
      <Box flex={1} justifyContent="center" gap={16}>
        {children}
      </Box>
    )}
    renderCustomFooter={() => (
      <Box gap={12} pb={IS_ANDROID ? 16 : 4}>
        {buttons}
      </Box>
    )}
  />
);
