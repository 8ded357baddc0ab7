import { type FormikValues, getIn } from 'formik';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useFormContext } from './useFormContext';

/**
 * Binds a control to the value of this name in the form around it. `box` goes to the
 * view around the field, `input` to what takes the focus, so that the form finds both.
 * Without an `emptyValue` the form itself has to begin with one, or it would show nothing
 * of what was saved before.
 */
export function useFormField<Value = string>(name: string, emptyValue?: Value) {
  const { values, errors, touched, isSubmitting, setFieldValue, setFieldTouched, fields } =
    useFormContext<FormikValues>();
  const box = useRef<View>(null);
  const input = useRef<View>(null);

  useEffect(() => fields.add({ name, box, input }), [fields, name]);

  const value: Value | undefined = getIn(values, name, emptyValue);
  if (value === undefined) throw new Error(`The form doesn't begin with a value for ${name}`);

  return {
    value,
    /** An error is only shown once the field was left. */
    errorText: getIn(touched, name) ? (getIn(errors, name) as string | undefined) : undefined,
    /** What the form holds is on its way, and stays as it is until the answer is there. */
    isClosed: isSubmitting,
    change: (value: Value) => setFieldValue(name, value),
    leave: () => setFieldTouched(name),
    goToNext: () => fields.goToNext(name),
    box,
    input,
  };
}
