import { Fragment, type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { DialogContainer } from './DialogContainer';
import { DialogOfStack } from './DialogModal';
import {
  DialogContext,
  type DialogEntry,
  type Dialogs,
  DialogType,
  isDialogContainerProps,
  isDialogModalProps,
} from './dialogStack';

/** Shows the newest of the dialogs that are opened below it; the others wait underneath. */
export function DialogProvider({ children }: { children?: ReactNode }) {
  const [stack, setStack] = useState<{ id: number; entry: DialogEntry }[]>([]);
  const timers = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  const dialogs = useMemo<Dialogs>(() => {
    let opened = 0;
    // Opening waits a moment, so that a handler can also close the present dialog, in any order.
    const push = (entry: DialogEntry) => {
      opened += 1;
      const id = opened;
      const timer = setTimeout(() => {
        timers.current.delete(timer);
        setStack((entries) => [{ id, entry }, ...entries]);
      });
      timers.current.add(timer);
    };
    return {
      openDialog: (props) => push({ ...props, type: DialogType.Default }),
      onOpenDialogContainer: (props) => push({ ...props, type: DialogType.Container }),
      closeDialog: () => setStack((entries) => entries.slice(1)),
      closeAllDialogs: () => setStack([]),
    };
  }, []);

  return (
    <DialogContext.Provider value={dialogs}>
      {children}
      {stack[0] && <TopDialog {...stack[0]} />}
    </DialogContext.Provider>
  );
}

/** The window stays when the next dialog takes over; what a feature put into it doesn't. */
function TopDialog({ id, entry }: { id: number; entry: DialogEntry }) {
  if (isDialogModalProps(entry)) {
    const { type: _, children, ...props } = entry;
    return (
      <DialogOfStack isVisible {...props}>
        <Fragment key={id}>{children}</Fragment>
      </DialogOfStack>
    );
  }
  if (isDialogContainerProps(entry)) {
    const { type: _, body, ...props } = entry;
    return <DialogContainer {...props} body={<Fragment key={id}>{body}</Fragment>} />;
  }
  return null;
}
