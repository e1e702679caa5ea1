import { type RefObject, useRef } from 'react';
import { useKeyboard } from './useKeyboard';
import { useMount } from './useMount';

/** In milliseconds: the keyboard has left by then. */
const KEYBOARD_TIME = 250;

/** Opens a sheet once the keyboard is out of its way. */
export function useOpenAfterKeyboard() {
  const { keyboardOpened, dismiss } = useKeyboard({ useWillShow: true, useWillHide: true });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useMount(() => () => clearTimeout(timer.current));
  return (sheet: RefObject<{ open: () => void } | null>) => {
    const open = () => sheet.current?.open();
    dismiss();
    clearTimeout(timer.current);
    if (keyboardOpened) timer.current = setTimeout(open, KEYBOARD_TIME);
    else open();
  };
}
