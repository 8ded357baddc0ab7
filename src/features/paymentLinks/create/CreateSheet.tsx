/*
 * Collects a customer's phone number and email, if the user wants to give them, and starts the
 * creation of the link. The form belongs to the parent and changes through `dispatch`; `creation`
 * brings the progress flag, the errors, the button's text and the handler for its press. Without a
 * customer the sheet shows a link to add one and a help text, and with one it shows both fields
 * and a button to remove them. When new errors arrive, an effect moves the focus to a field that
 * has one.
 */
import { type Dispatch, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import { constructTranslatedSentence } from '#/core/formats/text';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { Mail } from '#/quarl/icons/Mail';
import { Phone } from '#/quarl/icons/Phone';
import { TrashIcon } from '#/quarl/icons/Trash';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput, type TextInputRef } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { readPhoneNumber } from '#/shared/forms/readPhoneNumber';
import { testId } from '#/shared/theme/testIds';
import { AddLink } from './AddLink';
import type { FormAction } from './paymentLinkForm';
import type { usePaymentLinkCreation } from './usePaymentLinkCreation';

/**
 * The part of the bottom inset that counts as covered by the footer's padding. An inset of 34 adds
 * 34 - 24 = 10 px below the button, and one of 24 or less adds nothing.
 */
const FOOTER_PADDING = 24;

interface CreateSheetProps {
  visible: boolean;
  onClose: () => void;
  form: PaymentLinkForm;
  dispatch: Dispatch<FormAction>;
  /**
   * Made by the parent rather than here, so that the page behind the sheet is locked by the same
   * `isCreating`.
   */
  creation: ReturnType<typeof usePaymentLinkCreation>;
  trackUse: (objectName: string, actionName: string) => void;
}

/** Asks whom the link goes to, and makes it. */
export function CreateSheet(props: CreateSheetProps) {
  const { visible, onClose, form, dispatch, creation, trackUse } = props;
  const { isCreating, errors, clearErrors, buttonText, handleCreatePaymentLinkPress } = creation;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { organisationName, activeCountry } = useCountry();
  const { callingCode } = getCountryFromCode(activeCountry);
  const title = t('createPaymentLink.createAndSend');
  const { customer } = form;
  // Both refs are empty while the form has no customer, as the fields are not mounted then; hence
  // the optional calls in the effect.
  const phoneField = useRef<TextInputRef>(null);
  const emailField = useRef<TextInputRef>(null);

  // As in other forms, the first wrong field takes the focus.
  useEffect(() => {
    // The phone field stands first, so the email field gets the focus only if the phone has no
    // error. The effect follows the identity of `errors`: a new object with the same message takes
    // the focus again, while a render that keeps the object leaves the user where they are.
    if (errors.phone) phoneField.current?.focus();
    else if (errors.email) emailField.current?.focus();
  }, [errors]);

  useSheetView({
    isVisible: visible,
    screen: AppBottomSheetNames.CREATE_PAYMENT_LINK_BOTTOMSHEET,
    title,
  });

  // The errors are kept by the creation hook, not with the customer, so they have to be cleared
  // separately. Otherwise a message from an earlier attempt would appear below the newly added
  // fields.
  const addCustomer = () => {
    clearErrors();
    dispatch({ type: 'SET_CUSTOMER', value: { phone: { number: '' }, email: '' } });
    trackUse('Add Customer Details', 'Clicked');
  };

  // Sends the same action as adding does, but without a value, which stands for no customer at
  // all. The errors go too, since the fields they belong to disappear.
  const deleteCustomer = () => {
    clearErrors();
    dispatch({ type: 'SET_CUSTOMER' });
  };

  // With `handled`, a tap on a button in the scrolling part works at once while the keyboard is
  // up, instead of merely closing it. During creation the fields, the remove button and the create
  // button are disabled, but the sheet can still be closed. The create button asks for an amount
  // and not for a customer, who is optional.
  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
      <Modal.Header>
        <Modal.Title>{title}</Modal.Title>
      </Modal.Header>
      <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
        <View padding={[1, 3, 3]} gap={2}>
          <View>
            <View flexDirection="row" alignItems="center" gap={2} minHeight="44px">
              <Text weight="bold" style={styles.label}>
                {t('createPaymentLink.customerDetails')}
              </Text>
              {customer ? (
                <IconButton
                  icon={TrashIcon}
                  accessibilityLabel="Remove customer details"
                  isDisabled={isCreating}
                  onClick={deleteCustomer}
                />
              ) : (
                <AddLink
                  what={t('createPaymentLink.customerDetails')}
                  onClick={addCustomer}
                  testID={testId('pl-create-add-customer-link')}
                />
              )}
            </View>
            {!customer && (
              <Text size="small" color="shade.960">
                {constructTranslatedSentence(t('createPaymentLink.customerDetailsHelpText'), [
                  organisationName,
                ])}
              </Text>
            )}
          </View>
          {customer && (
            <>
              <TextInput
                ref={phoneField}
                iconLeft={Phone}
                keyboardType="number-pad"
                autoComplete="off"
                label={t('createPaymentLink.phonePlaceholder')}
                errorText={errors.phone}
                disabled={isCreating}
                value={customer.phone?.number ?? ''}
                onChange={(text) => {
                  // The field shows the form's number, so what appears after a key press is what
                  // `readPhoneNumber` made of the text, not the raw text. The calling code is that
                  // of the active country.
                  const number = readPhoneNumber(text, callingCode);
                  // Each field sends only its own part of the customer, so the action says nothing
                  // about the other one.
                  dispatch({ type: 'UPDATE_CUSTOMER', value: { phone: { number } } });
                }}
                onBlur={() => trackUse('Mobile Number', 'Filled')}
                testID={testId('pl-create-customer-mobile-input')}
              />
              <TextInput
                ref={emailField}
                iconLeft={Mail}
                type="email"
                autoComplete="off"
                label={t('createPaymentLink.emailPlaceholder')}
                errorText={errors.email}
                disabled={isCreating}
                value={customer.email ?? ''}
                onChange={(text) =>
                  dispatch({ type: 'UPDATE_CUSTOMER', value: { email: text.trim() } })
                }
                onBlur={() => trackUse('Email', 'Filled')}
                testID={testId('pl-create-customer-email-input')}
              />
            </>
          )}
        </View>
      </ScrollView>
      <Modal.Footer>
        <View padding={[0, 0, `${Math.max(bottom - FOOTER_PADDING, 0)}px`]}>
          <Button
            size="large"
            block
            disabled={isCreating || !form.amount.value}
            onClick={handleCreatePaymentLinkPress}
            testID={testId('pl-create-create-payment-link-button')}
          >
            {buttonText}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}

/**
 * The body may shrink when its content is taller than the room in the sheet; it then scrolls, and
 * the footer with its button stays in view.
 */
const styles = StyleSheet.create({ body: { flexShrink: 1 }, label: { flex: 1 } });
