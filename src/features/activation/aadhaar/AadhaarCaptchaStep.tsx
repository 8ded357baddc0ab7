/*
 * Takes the Aadhaar number and the captcha's text and sends both for checking. The values live in
 * the surrounding form, while the parent supplies the picture and decides what follows. Each
 * answer is first tracked and reported through onAnswer; then success leads to onOtpSent, a
 * service that is down to onServiceDown, and other refusals to an error at the field concerned.
 */
import { Image, StyleSheet } from 'react-native';
import { MERCHANT_ACTIVATION_VERIFY_AADHAR_CAPTCHA__MUTATION } from '#/features/activation/documents';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Refresh } from '#/quarl/icons/Refresh';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { Divider } from '#/shared/components/rows/Divider';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { AadhaarNumberField } from './AadhaarNumberField';
import { getCaptchaError, isAadhaarServiceDown, trackCheck } from './aadhaarAnswers';
import { type AADHAAR_FIELDS, AADHAAR_NUMBER_LENGTH } from './aadhaarRules';

/**
 * The picture and its placeholder share this size, so the fields below do not jump when a captcha
 * arrives.
 */
export const PICTURE_SIZE = { width: 180, height: 60 };

type AadhaarCaptchaStepProps = {
  /** The captcha's picture; empty while a new one is loading. */
  picture: string;
  /**
   * Offered only beside a picture. While picture is empty the button is gone, so nobody can ask
   * for another captcha from here until the new one has come.
   */
  renewCaptcha: () => void;
  /**
   * Locks both fields and both buttons, just as a request under way does.
   */
  disabled: boolean;
  /** Called before the other handlers, also when the request failed. */
  onAnswer: () => void;
  onOtpSent: () => void;
  /**
   * Called instead of showing an error at a field, as no other input would help.
   */
  onServiceDown: () => void;
};

/** Asks whose Aadhaar it is, before a code goes to that person's phone. */
export function AadhaarCaptchaStep(props: AadhaarCaptchaStepProps) {
  const { picture, renewCaptcha, disabled, onAnswer, onOtpSent, onServiceDown } = props;
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  // Errors are set by hand because the server, not the form's rules, finds out whether the captcha
  // and the number are right.
  const { values, setFieldError, setFieldTouched } = useFormContext<typeof AADHAAR_FIELDS>();
  const { aadhaarNumber, aadhaarCaptcha } = values;

  // With no-cache, Apollo keeps the answer out of its cache.
  const { send, isSending } = useRequest(MERCHANT_ACTIVATION_VERIFY_AADHAR_CAPTCHA__MUTATION, {
    subject: null,
    fetchPolicy: 'no-cache',
    onEnd: (outcome) => {
      trackCheck('Aadhaar Captcha Verify', outcome);
      onAnswer();
    },
    onSuccess: onOtpSent,
    // The order matters: without an answer there is no errorCode to look at, so the message goes
    // to the snackbar. A service that is down is sorted out next, and only what remains is blamed
    // on a field.
    onFailure: ({ answer, message }) => {
      if (!answer) return showFailure(message);
      if (isAadhaarServiceDown(answer.errorCode)) return onServiceDown();
      // Gives the form field at fault together with the translation key of its error.
      const { field, text } = getCaptchaError(answer.errorCode);
      // The button calls send directly and not the form's submit, so the field is marked as
      // touched here along with its error.
      setFieldTouched(field);
      setFieldError(field, t(text));
    },
  });

  // The button waits for a number of full length and a captcha that is not just blanks. A number
  // one digit short keeps it disabled, so such input never costs a request.
  return (
    <>
      <AadhaarNumberField
        label={t('activation.documentUploadAadhaarVerificationTextLabel')}
        disabled={disabled || isSending}
      />
      <View flexDirection="row" alignItems="center" gap={1}>
        {picture ? (
          <>
            <Image
              source={{ uri: picture }}
              resizeMode="contain"
              accessibilityLabel="Captcha"
              style={styles.picture}
            />
            <Button
              variant="tertiary"
              size="small"
              icon={Refresh}
              accessibilityLabel="Show another captcha"
              disabled={disabled || isSending}
              onClick={renewCaptcha}
            />
          </>
        ) : (
          <Shimmer {...PICTURE_SIZE} />
        )}
      </View>
      <TextField
        name="aadhaarCaptcha"
        label={t('activation.documentUploadAadhaarCaptchaHelpText')}
        autoCapitalize="none"
        autoCorrect={false}
        edit={removeSeparators}
        disabled={disabled || isSending}
        onBlur={() => trackOnForm('Aadhaar captcha', 'Filled')}
      />
      <Button
        variant="secondary"
        icon={ChevronRight}
        iconAlign="right"
        disabled={
          disabled ||
          isSending ||
          aadhaarNumber.length !== AADHAAR_NUMBER_LENGTH ||
          !aadhaarCaptcha.trim()
        }
        onClick={() => send({ captcha: aadhaarCaptcha, aadhaarNumber })}
        testID={testId('aadhaar-captcha-verify-button')}
      >
        {isSending
          ? t('activation.submitting')
          : t('activation.documentUploadSubmitAadhaarCaptchaButtonText')}
      </Button>
      <Divider />
      <Text size="xsmall" color="shade.950">
        {t('activation.documentUploadAadhaarSubmitCaptchaButtonHelpText')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({ picture: PICTURE_SIZE });
