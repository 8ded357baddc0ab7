import { type FormikErrors, yupToFormErrors } from 'formik';
import { type Schema, ValidationError } from 'yup';

/** What the rules object to in the values as they stand, each field by the first rule it breaks. */
export function findErrors<Values>(rules: Schema, values: Values): FormikErrors<Values> {
  try {
    rules.validateSync(values, { abortEarly: false });
    return {};
  } catch (error) {
    if (ValidationError.isError(error)) return yupToFormErrors(error);
    throw error;
  }
}
