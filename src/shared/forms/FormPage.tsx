/*
 * Lays out a whole screen around one form: status bar, header, then the form with its footer.
 * Apart from `header`, the props go to `Form` untouched, so sending and scrolling are settled
 * there.
 */
import type { FormikValues } from 'formik';
import type { ComponentProps, ReactNode } from 'react';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Form } from './Form';

type FormPageProps<Values extends FormikValues> = ComponentProps<typeof Form<Values>> & {
  header: ReactNode;
};

/** A screen that is one form. */
export function FormPage<Values extends FormikValues>({ header, ...form }: FormPageProps<Values>) {
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      {header}
      <Form {...form} />
    </SafeAreaView>
  );
}
