import { type FormikValues, getIn, useFormik } from 'formik';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Schema } from 'yup';
import { FieldList } from './FieldList';
import { findErrors } from './findErrors';

type FormOptions<Values> = {
  /** What is known by now. A field whose content changes here takes it; what was typed into others stays. */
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
  const [worksInside, setWorksInside] = useState(0);
  const formik = useFormik({
    initialValues,
    validateOnChange: false,
    validateOnBlur: false,
    onSubmit: async (values) => {
      await onSubmit?.(values);
    },
  });
  const takeNews = useEffectEvent(() => {
    const { values, errors, touched, initialValues: former } = formik;
    const keepOthers = <Fields extends object>(fields: Fields) => {
      const others = Object.entries(fields).filter(
        ([name]) => JSON.stringify(initialValues[name]) === JSON.stringify(former[name]),
      );
      return Object.fromEntries(others) as Fields;
    };
    formik.resetForm({ values: initialValues, errors: keepOthers(errors), touched });
    formik.setValues({ ...initialValues, ...keepOthers(values) });
  });
  useEffect(() => takeNews(), [JSON.stringify(initialValues)]);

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

  /** Has a field say why the rules or the server won't have what it holds, and goes to it. */
  function refuseField(name: string, reason: string) {
    formik.setFieldTouched(name);
    formik.setFieldError(name, reason);
    fields.goToFirst((other) => other === name);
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

  function beginWorkInside() {
    setWorksInside((count) => count + 1);
    return () => setWorksInside((count) => count - 1);
  }

  return {
    ...formik,
    errors,
    isValid,
    setFieldValue,
    showErrors,
    refuseField,
    submitForm,
    fields,
    beginWorkInside,
    isWorkInside: worksInside > 0,
  };
}
