import { FormikProvider, type FormikValues } from 'formik';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { useHeaderLine } from '#/shared/components/headers/headerLine';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import type { FormState } from './useForm';

type FormProps<Values extends FormikValues> = {
  form: FormState<Values>;
  /** The page's buttons, which stay above the keyboard. */
  footer?: ReactNode;
  /** Sections, between which the ground shows. */
  children: ReactNode;
};

export function Form<Values extends FormikValues>({ form, footer, children }: FormProps<Values>) {
  const theme = useTheme();
  const { fields } = form;
  const updateHeaderLine = useHeaderLine();
  return (
    <FormikProvider value={form}>
      <AboveKeyboard>
        <ScrollView
          onScroll={updateHeaderLine}
          scrollEventThrottle={16}
          ref={fields.scrollArea}
          onLayout={() => fields.keepTypedInView()}
          keyboardShouldPersistTaps="handled"
          style={{ backgroundColor: getColor(theme, 'background.300') }}
        >
          <View
            ref={fields.page}
            style={[styles.sections, { backgroundColor: getColor(theme, 'background.400') }]}
          >
            {children}
          </View>
        </ScrollView>
        {footer && <ScreenFooter>{footer}</ScreenFooter>}
      </AboveKeyboard>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ sections: { gap: 8 } });
