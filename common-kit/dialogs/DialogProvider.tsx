import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { DialogContainer, type DialogContainerProps } from './DialogContainer';
import { DialogModal, type DialogModalProps } from './DialogModal';

type Entry =
  | { type: 'default'; key: number; props: DialogModalProps }
  | { type: 'container'; key: number; props: DialogContainerProps };

type Dialogs = {
  openDialog: (props: DialogModalProps) => void;
  onOpenDialogContainer: (props: DialogContainerProps) => void;
  closeDialog: () => void;
  closeAllDialogs: () => void;
};

const nothing = () => undefined;

const DialogContext = createContext<Dialogs>({
  openDialog: nothing,
  onOpenDialogContainer: nothing,
  closeDialog: nothing,
  closeAllDialogs: nothing,
});

export const useDialog = () => useContext(DialogContext);

/** Shows the newest of the dialogs that are opened below it; the others wait underneath. */
export function DialogProvider({ children }: { children?: ReactNode }) {
  const [stack, setStack] = useState<Entry[]>([]);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  const opened = useRef(0);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const dialogs = useMemo<Dialogs>(() => {
    // Opening waits a moment, so that a handler can also close the present dialog, in any order.
    const push = (entry: Entry) => {
      const timer = setTimeout(() => {
        timers.current.delete(timer);
        setStack((entries) => [entry, ...entries]);
      });
      timers.current.add(timer);
    };
    const getKey = () => {
      opened.current += 1;
      return opened.current;
    };
    return {
      openDialog: (props) => push({ type: 'default', key: getKey(), props: { ...props } }),
      onOpenDialogContainer: (props) =>
        push({ type: 'container', key: getKey(), props: { ...props } }),
      closeDialog: () => setStack((entries) => entries.slice(1)),
      closeAllDialogs: () => setStack([]),
    };
  }, []);

  const [top] = stack;
  return (
    <DialogContext.Provider value={dialogs}>
      {children}
      {top?.type === 'default' && (
        <DialogModal key={top.key} isVisible closeDialog={dialogs.closeDialog} {...top.props} />
      )}
      {top?.type === 'container' && (
        <DialogContainer key={top.key} closeDialog={dialogs.closeDialog} {...top.props} />
      )}
    </DialogContext.Provider>
  );
}
