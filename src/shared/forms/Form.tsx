import { FormikProvider, type FormikValues } from 'formik';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { closedToKeys } from '#/platform/accessibility/keyboardFocus';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { useHeaderLine } from '#/shared/components/headers/headerLine';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { FieldScrollView } from './FieldScrollView';
import type { FormState } from './useForm';

type FormProps<Values extends FormikValues> = {
  form: FormState<Values>;
  /** For pages that send the form's values by themselves, and not by its `onSubmit`. */
  isSending?: boolean;
  /** The page's buttons, which stay above the keyboard. */
  footer?: ReactNode;
  /** Sections, between which the ground shows. */
  children: ReactNode;
};

/** While something is sent, it is closed: what was changed then would be neither sent nor kept. */
export function Form<Values extends FormikValues>(props: FormProps<Values>) {
  const { form, isSending = false, footer, children } = props;
  const theme = useTheme();
  const updateHeaderLine = useHeaderLine();
  const isSubmitting = form.isSubmitting || isSending;
  return (
    <FormikProvider value={{ ...form, isSubmitting }}>
      <AboveKeyboard>
        <FieldScrollView
          ref={form.fields.scroller}
          onScroll={updateHeaderLine}
          scrollEventThrottle={16}
          style={{ backgroundColor: getColor(theme, 'background.300') }}
        >
          <View
            {...(isSubmitting && closedToKeys)}
            style={[
              styles.sections,
              { backgroundColor: getColor(theme, 'background.400') },
              isSubmitting && styles.closed,
            ]}
          >
            {children}
          </View>
        </FieldScrollView>
        {footer && <ScreenFooter>{footer}</ScreenFooter>}
      </AboveKeyboard>
    </FormikProvider>
  );
}

const styles = StyleSheet.create({ sections: { gap: 8 }, closed: { pointerEvents: 'none' } });
