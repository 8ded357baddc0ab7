import { FormikProvider, type FormikValues } from 'formik';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { useHeaderLine } from '#/shared/components/headers/headerLine';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { FieldScrollView } from './FieldScrollView';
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
  const updateHeaderLine = useHeaderLine();
  return (
    <FormikProvider value={form}>
      <AboveKeyboard>
        <FieldScrollView
          ref={form.fields.scroller}
          onScroll={updateHeaderLine}
          scrollEventThrottle={16}
          style={{ backgroundColor: getColor(theme, 'background.300') }}
        >
          <View style={[styles.sections, { backgroundColor: getColor(theme, 'background.400') }]}>
            {children}
          </View>
        </FieldScrollView>
        {footer && <ScreenFooter>{footer}</ScreenFooter>}
      </AboveKeyboard>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ sections: { gap: 8 } });
