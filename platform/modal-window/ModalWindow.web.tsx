import {
  type ComponentProps,
  type ComponentRef,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import { Modal } from 'react-native';
import { useWindowName } from '../screen-reader';

export function ModalWindow({
  children,
  visible = true,
  onShow,
  onDismiss,
  ...props
}: ComponentProps<typeof Modal>) {
  const modal = useRef<ComponentRef<typeof Modal>>(null);
  const getWindow = useCallback(() => modal.current as unknown as HTMLElement, []);
  const [isUp, setUp] = useState(false);
  return (
    <Modal
      {...props}
      ref={modal}
      visible={visible}
      onShow={(event) => {
        setUp(true);
        onShow?.(event);
      }}
      onDismiss={() => {
        setUp(false);
        onDismiss?.();
      }}
    >
      <Guide getWindow={getWindow} isUp={isUp} isLeaving={!visible} />
      {children}
    </Modal>
  );
}

type GuideProps = { getWindow: () => HTMLElement; isUp: boolean; isLeaving: boolean };

/** Leads a screen reader and the Tab key into the window, and back to what has opened it. */
function Guide({ getWindow, isUp, isLeaving }: GuideProps) {
  const [opener] = useState(() => document.activeElement);
  useWindowName(getWindow);
  useEffect(() => {
    const window = getWindow();
    // A field in it may have been quicker.
    if (!isUp || window.contains(document.activeElement)) return;
    window.tabIndex = -1;
    window.style.outline = 'none';
    window.focus({ preventScroll: true });
    // From now on the Tab key goes round its controls alone.
    window.addEventListener('blur', () => window.removeAttribute('tabindex'), { once: true });
  }, [isUp, getWindow]);
  // Until it is gone, a window takes back the focus from whoever types on the page already.
  useEffect(() => {
    getWindow().parentElement?.toggleAttribute('inert', isLeaving);
  }, [isLeaving, getWindow]);
  // The window itself remembers who had the focus only after a field in it may have taken it, and
  // then has nobody to give it back to.
  useEffect(
    () => () => {
      const isFree = document.activeElement === document.body;
      if (isFree && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );
  return null;
}
