import { onKeyboard } from '@tolvar/platform/keyboard';
import { useEffect, useState } from 'react';

/** How much of the window the keyboard covers; 0 while it is closed. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboard({ show: setHeight, hide: () => setHeight(0) }), []);
  return height;
}
