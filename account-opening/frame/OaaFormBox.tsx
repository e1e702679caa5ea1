import {
  type FormOptions,
  FormProvider,
  useAsyncCallback,
  useForm,
} from '@tolvar/common-kit/forms';
import type { Ref } from 'react';
import { OaaBox, type OaaBoxProps } from './OaaBox';
import type { BodyRef } from './useOaaBox';

export type OaaFormBoxProps<Values extends object> = Omit<OaaBoxProps, 'scrollViewRef'> &
  FormOptions<Values> & { ref?: Ref<BodyRef> };

/** The frame around a form: the Next button saves what has passed the form's checks. */
export function OaaFormBox<Values extends object>({
  ref,
  initialValues,
  validate,
  validationSchema,
  enableReinitialize,
  onSubmit,
  ...props
}: OaaFormBoxProps<Values>) {
  const { onCall, isProcess, apiError } = useAsyncCallback(onSubmit);
  const { form, submit } = useForm({
    initialValues,
    validate,
    validationSchema,
    enableReinitialize,
    onSubmit: onCall,
  });
  return (
    <FormProvider {...form}>
      <OaaBox
        handleSubmit={submit}
        onTryAgain={submit}
        showGenericError={apiError}
        isOnPressLoading={isProcess}
        {...props}
        scrollViewRef={ref}
      />
    </FormProvider>
  );
}
