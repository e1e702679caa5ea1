import { staysInField } from '@tolvar/platform/keyboard';
import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { TextInputProps } from '../../text/Text';

type FocusHandler = NonNullable<TextInputProps['onFocus']>;
type BlurHandler = NonNullable<TextInputProps['onBlur']>;

/** Focus and measured width of a text field, for the look of its box and hint. */
export function useBaseInputProperties(caller: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const [isFocused, setFocused] = useState(false);
  const [inputWidth, setInputWidth] = useState<number>();

  const onFocus: FocusHandler = (event) => {
    if (staysInField(event)) return;
    setFocused(true);
    caller.onFocus?.(event);
  };
  const onBlur: BlurHandler = (event) => {
    if (staysInField(event)) return;
    setFocused(false);
    caller.onBlur?.(event);
  };
  const onLayoutInput = useCallback(
    (event: LayoutChangeEvent) => setInputWidth(event.nativeEvent.layout.width),
    [],
  );

  return { isFocused, onFocus, onBlur, inputWidth, onLayoutInput };
}
