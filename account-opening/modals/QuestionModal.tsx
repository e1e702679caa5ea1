import { ModalFooter, ModalScrollScreen, TypographyBox } from '@tolvar/common-kit';
import type { ReactNode } from 'react';

type QuestionModalProps = {
  title: string;
  description: string;
  bottomInset: number;
  onClose: () => void;
  testID: string;
  descriptionTestId?: string;
  /** The buttons. */
  children: ReactNode;
};

/** A question that covers the screen, with its answers below. */
export const QuestionModal = ({
  title,
  description,
  bottomInset,
  onClose,
  testID,
  descriptionTestId,
  children,
}: QuestionModalProps) => (
  <ModalScrollScreen
    contentTitle={title}
    scrollEnabled={false}
    onClose={onClose}
    testID={testID}
    FooterComponent={
      <ModalFooter pb={bottomInset} gap={16}>
        {children}
      </ModalFooter>
    }
  >
    <TypographyBox testID={descriptionTestId}>{description}</TypographyBox>
  </ModalScrollScreen>
);
