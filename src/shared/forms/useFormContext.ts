import { type FormikValues, useFormikContext } from 'formik';
import type { FormState } from './useForm';

/** The form around a field, or around a card of fields. */
export function useFormContext<Values extends FormikValues>() {
  return useFormikContext<Values>() as FormState<Values>;
}
