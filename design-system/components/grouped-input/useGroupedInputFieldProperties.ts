import { useRef, useState } from 'react';
import type { TextInputHandle } from '../../text/Text';
import type { InputFieldProps } from './InputField';

/** Settings of one input; the group itself sets its states, its text and its return key. */
type GroupedInput = Partial<InputFieldProps> & { initialValue?: string };

export type GroupedInputLogic = {
  inputsProperties: readonly GroupedInput[];
  /** Gets the texts in the order of the inputs. */
  onChange?: (texts: string[]) => void;
  /** Called for each of the inputs. */
  onFocus?: () => void;
  onBlur?: () => void;
};

export const getStateNameByKey = (index: number) => `input${index}`;

export function useGroupedInputFieldProperties({
  inputsProperties,
  onChange,
  onFocus,
  onBlur,
}: GroupedInputLogic) {
  const [value, setValue] = useState<Record<string, string>>(() =>
    Object.fromEntries(
      inputsProperties.map(({ initialValue = '' }, index) => [
        getStateNameByKey(index),
        initialValue,
      ]),
    ),
  );
  const [inputWithFocus, setInputWithFocus] = useState<number>();
  const inputRefs = useRef<(TextInputHandle | null)[]>([]);

  return {
    value,
    inputWithFocus,
    inputRefs,
    handleFocus: (index: number) => () => {
      setInputWithFocus(index);
      onFocus?.();
    },
    handleBlur: (index: number) => () => {
      setInputWithFocus((current) => (current === index ? undefined : current));
      onBlur?.();
    },
    handleChange: (index: number) => (text: string) => {
      const next = { ...value, [getStateNameByKey(index)]: text };
      setValue(next);
      onChange?.(inputsProperties.map((_, place) => next[getStateNameByKey(place)] ?? ''));
    },
    handleFocusOnNextInput: (index: number) => () => inputRefs.current[index + 1]?.focus(),
  };
}
