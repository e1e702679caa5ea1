import { type RadioButtonGroupProps, type RadioOption, useUpdateEffect } from '@tolvar/common-kit';
import { FormError, useTextField } from '@tolvar/common-kit/forms';
import type { ReactNode } from 'react';
import { RadioButtonGroupField } from '../../fields';

type ChoiceFieldProps<Option extends RadioOption> = Pick<
  RadioButtonGroupProps<Option>,
  'extended' | 'titleVariant' | 'renderOption'
> & {
  name: string;
  options: readonly Option[];
  /** Of a choice that brings another question, see `useFollowUp`. */
  validateOnChange?: (name: string, value: unknown) => boolean;
  children?: ReactNode;
  testID?: string;
};

/** The choices of a question, and what is wrong with the answer. */
export function ChoiceField<Value, Option extends RadioOption & { value: Value }>(
  props: ChoiceFieldProps<Option>,
) {
  const { state } = useTextField(props.name);
  return (
    <>
      <RadioButtonGroupField {...props} />
      <FormError fieldName={props.name}>{state.error}</FormError>
    </>
  );
}

type FollowUp = {
  /** The question, and the answer that brings the next one. */
  name: string;
  revealedBy: unknown;
  /** The next question's field, and where it begins each time. */
  field: string;
  whenShown: string;
  whenHidden?: string;
};

/** One answer brings another question with it, whose own answer begins anew each time. */
export function useFollowUp({ name, revealedBy, field, whenShown, whenHidden = '' }: FollowUp) {
  const { state, form } = useTextField(name);
  const isShown = state.value === revealedBy;
  useUpdateEffect(() => {
    form.setValue(field, isShown ? whenShown : whenHidden);
  }, [isShown]);
  return {
    isShown,
    /** The next question can't be wrong before the client has seen it. */
    validateOnChange: (_: string, value: unknown) => {
      if (value !== revealedBy) return true;
      form.clearErrors(name);
      return false;
    },
  };
}
