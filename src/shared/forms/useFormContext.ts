import { type FormikValues, useFormikContext } from 'formik';
import type { Form } from './useForm';

/** The form around a field, or around a card of fields. */
export function useFormContext<Values extends FormikValues>() {
  return useFormikContext<Values>() as Form<Values>;
}
