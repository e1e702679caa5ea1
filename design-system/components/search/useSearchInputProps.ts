import { useRef } from 'react';
import type { TextInputHandle } from '../../text/Text';

export function useSearchInputProps({
  onInputActionableIconPress,
}: {
  onInputActionableIconPress: () => void;
}) {
  const inputRef = useRef<TextInputHandle>(null);
  return {
    inputRef,
    handleSearchInputClear() {
      inputRef.current?.clear();
      onInputActionableIconPress();
    },
  };
}
