import { isSame } from '@tolvar/common-kit/forms';
import { toJS } from 'mobx';
import { useState } from 'react';

/** What a form starts from, what it holds by now, and whether the two differ. */
export function useEditedValues<Values>(
  read: () => Values,
  isEqual: (one: Values, other: Values) => boolean = isSame,
) {
  // What is stored may change while the client types.
  const [initialValues] = useState(() => toJS(read()));
  const [values, setValues] = useState(initialValues);
  return { initialValues, values, setValues, hasChanges: !isEqual(values, initialValues) };
}
