import { ModalFooter, ModalScrollScreen } from '@tolvar/common-kit';
import { Button, type ButtonProps } from '@tolvar/design-system';
import type { ReactNode } from 'react';
import { KeyboardAvoid } from '../../frame';

type Props = {
  /** Above the large title, which stands there once it has scrolled away where none is given. */
  header?: string;
  title: string;
  children: ReactNode;
  button: Pick<
    ButtonProps,
    'title' | 'onPress' | 'isDisabled' | 'isLoading' | 'loadingLabel' | 'testID'
  >;
  onBack?: () => void;
  onClose: () => void;
  testID: string;
};

/** A step of its own over the contact that is verified. */
export const ContactModal = ({ header, title, button, children, ...props }: Props) => (
  <KeyboardAvoid>
    <ModalScrollScreen
      {...props}
      title={header}
      contentTitle={title}
      keyboardShouldPersistTaps="handled"
      FooterComponent={
        <ModalFooter>
          <Button {...button} />
        </ModalFooter>
      }
    >
      {children}
    </ModalScrollScreen>
  </KeyboardAvoid>
);
