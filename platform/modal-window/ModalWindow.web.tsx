import { type ComponentProps, useEffect, useState } from 'react';
import { Modal } from 'react-native';

export const ModalWindow = ({ children, ...props }: ComponentProps<typeof Modal>) => (
  <Modal {...props}>
    <FocusReturn />
    {children}
  </Modal>
);

/**
 * The window itself remembers who had the focus only after a field in it may have taken it, and
 * then has nobody to give it back to.
 */
function FocusReturn() {
  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      const isFree = document.activeElement === document.body;
      if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );
  return null;
}
