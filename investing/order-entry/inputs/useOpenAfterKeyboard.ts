import { type BottomSheetRef, useKeyboard, useMount } from '@tolvar/common-kit';
import { type RefObject, useRef } from 'react';

/** In milliseconds: the keyboard has left by then. */
const KEYBOARD_TIME = 250;

/** Opens a drawer once the keyboard is out of its way. */
export function useOpenAfterKeyboard() {
  const { keyboardOpened, dismiss } = useKeyboard({ useWillShow: true, useWillHide: true });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useMount(() => () => clearTimeout(timer.current));
  return (drawer: RefObject<BottomSheetRef | null>) => {
    const open = () => drawer.current?.open();
    dismiss();
    clearTimeout(timer.current);
    if (keyboardOpened) timer.current = setTimeout(open, KEYBOARD_TIME);
    else open();
  };
}
