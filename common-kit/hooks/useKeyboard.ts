import { dismissKeyboard, onKeyboard } from '@tolvar/platform/keyboard';
import { useCallback, useEffect, useState } from 'react';

type KeyboardEvent = { endCoordinates?: { height?: number } };

/** Whether the keyboard is open, and how high. It follows only the events that it is asked to. */
export function useKeyboard({ useWillShow = false, useWillHide = false } = {}) {
  const [keyboardOpened, setKeyboardOpened] = useState(false);
  const [keyboardHeight, setKeyboardHeight] = useState(0);

  const onKeyboardShow = useCallback(({ endCoordinates }: KeyboardEvent) => {
    if (endCoordinates?.height) setKeyboardHeight(endCoordinates.height);
    setKeyboardOpened(true);
  }, []);
  const onKeyboardHide = useCallback(() => {
    setKeyboardHeight(0);
    setKeyboardOpened(false);
  }, []);
  const dismiss = useCallback(() => {
    dismissKeyboard();
    setKeyboardOpened(false);
  }, []);

  useEffect(
    () =>
      onKeyboard({
        show: (height) => useWillShow && onKeyboardShow({ endCoordinates: { height } }),
        hide: () => useWillHide && onKeyboardHide(),
      }),
    [useWillShow, useWillHide, onKeyboardShow, onKeyboardHide],
  );

  return { keyboardOpened, keyboardHeight, onKeyboardShow, onKeyboardHide, dismiss };
}
