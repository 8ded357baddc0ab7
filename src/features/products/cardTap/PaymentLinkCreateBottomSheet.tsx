/*
 * Takes one line of text, finds out whether it is an e-mail address or a phone number, and hands
 * it to the caller as a LinkContact. The caller creates the link and steers `visible` and
 * `loading`, while the text and its error live here. A spinner takes the field's place during
 * loading, yet the text outlasts it, as the state belongs to the sheet and not to the field.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { India } from '#/core/country/countries';
import { isValidPhone } from '#/core/formats/phoneNumbers';
import { isValidEmail } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { Modal } from '#/shared/components/sheets/Modal';
import { readPhoneNumber } from '#/shared/forms/readPhoneNumber';

const SHEET = AppBottomSheetNames.PAYMENT_LINK_CREATE_BOTTOMSHEET;

/** The customer's e-mail address or phone number. */
export type LinkContact = { email: string } | { phone: { number: string } };

type PaymentLinkCreateBottomSheetProps = {
  loading: boolean;
  visible: boolean;
  handlePaymentLinkCreate: (contact: LinkContact) => void;
};

/** Asks where a link for the amount is to be sent. */
export function PaymentLinkCreateBottomSheet({
  loading,
  visible,
  handlePaymentLinkCreate,
}: PaymentLinkCreateBottomSheetProps) {
  const { t } = useTranslation();
  const [contact, setContact] = useState('');
  const [errorText, setErrorText] = useState<string>();
  const title = t('tapOnGlass.createPaymentLinkBottomsheetTitleText');
  const ctaLabel = t('tapOnGlass.createPaymentLinkBottomsheetPrimaryButtonText');
  useSheetView({ isVisible: visible, screen: SHEET, title });

  const handleCreatePaymentLinkClick = () => {
    // Sent ahead of the checks, so a click with a text that is then refused counts as well.
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet CTA',
      actionName: 'Clicked',
      screen: SHEET,
      properties: { ctaLabel },
    });
    const text = contact.trim();
    // An error stays while the customer's contact is being corrected and goes with the next
    // attempt, since typing changes only `contact`.
    setErrorText(undefined);
    // The button is disabled for blank text, but the keyboard's submit key gets here without it.
    if (!text) return;
    // The number is judged as read, not as typed, so spaces and dashes need not spoil it. For an
    // e-mail address the result goes unused.
    const number = readPhoneNumber(text, India.callingCode);
    // One valid form is enough. A text such as 'call 98765 43210' is neither, and gets the error.
    if (!isValidEmail(text) && !isValidPhone(number)) {
      setErrorText(t('tapOnGlass.createPaymentLinkBottomsheetInputErrorText'));
      return;
    }
    dismissKeyboard();
    // The address is passed on trimmed, the phone number in the form that readPhoneNumber gave it.
    handlePaymentLinkCreate(isValidEmail(text) ? { email: text } : { phone: { number } });
  };

  return (
    <Modal variant="bottomsheet" visible={visible} accessibilityLabel={title}>
      <View gap={3} padding={[2, 3]}>
        {loading ? (
          <Spinner color="primary.900" />
        ) : (
          <>
            <Text weight="bold" accessibilityRole="header">
              {title}
            </Text>
            <TextInput
              label={t('tapOnGlass.createPaymentLinkBottomsheetTextInputLabel')}
              value={contact}
              onChange={setContact}
              errorText={errorText}
              autoCapitalize="none"
              returnKeyType="next"
              onSubmit={handleCreatePaymentLinkClick}
            />
          </>
        )}
      </View>
      <Modal.Footer>
        <Button
          size="large"
          block
          disabled={!contact.trim() || loading}
          onClick={handleCreatePaymentLinkClick}
        >
          {loading ? t('tapOnGlass.createPaymentLinkBottomsheetLoadingText') : ctaLabel}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
