import { type FormikValues, getIn, useFormik } from 'formik';
import { useRef, useState } from 'react';
import type { Schema } from 'yup';
import { FieldList } from './FieldList';
import { findErrors } from './findErrors';

type FormOptions<Values> = {
  /** The form starts anew when their content changes, and only then. */
  initialValues: Values;
  rules: Schema;
  /**
   * Gets values that keep the rules, just as they were typed: `rules.cast` takes off the
   * blanks that a rule has overlooked. Until the promise settles, nothing is submitted again.
   */
  onSubmit?: (values: Values) => Promise<unknown>;
};

export type FormState<Values extends FormikValues> = ReturnType<typeof useForm<Values>>;

/**
 * Formik keeps what was typed. The rules are asked at each drawing instead of after
 * each change, so that `errors` fit the values and the rules of that very moment.
 */
export function useForm<Values extends FormikValues>(options: FormOptions<Values>) {
  const { initialValues, rules, onSubmit } = options;
  const [fields] = useState(() => new FieldList());
  const isUnderWay = useRef(false);
  const formik = useFormik({
    initialValues,
    enableReinitialize: true,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: async (values) => {
      await onSubmit?.(values);
    },
  });
  // What `setFieldError` set, such as a server's refusal, stands until the field changes.
  const errors = { ...formik.errors, ...findErrors(rules, formik.values) };
  const isValid = Object.keys(errors).length === 0;

  function setFieldValue(name: string, value: unknown) {
    formik.setFieldError(name, undefined);
    return formik.setFieldValue(name, value);
  }

  /** Has each field, or each of these, say what is wrong with it, and goes to the first of them. */
  function showErrors(names: readonly string[] = fields.getNames()) {
    for (const name of names) formik.setFieldTouched(name);
    fields.goToFirst((name) => names.includes(name) && getIn(errors, name) !== undefined);
  }

  async function submitForm() {
    if (isUnderWay.current) return;
    if (!isValid) return showErrors();
    isUnderWay.current = true;
    try {
      await formik.submitForm();
    } finally {
      isUnderWay.current = false;
    }
  }

  return { ...formik, errors, isValid, setFieldValue, showErrors, submitForm, fields };
}
