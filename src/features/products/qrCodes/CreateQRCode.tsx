/*
 * Shows the form for a new QR code, sends the order and previews the finished code. The form
 * checks the values by its rules and its onSubmit turns them into the order's input; the order's
 * success stores the image's address, and that address opens the preview. Usage and the answer
 * about a fixed amount decide together whether an amount is sent. While the order is under way the
 * inputs and the button are locked, so the values reported at its end are those that were sent.
 */
import { type ReactNode, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { readTypedAmount } from '#/core/formats/typedAmount';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import { useTranslation } from '#/i18n/i18n';
import { os } from '#/platform/os';
import { Failure } from '#/quarl/icons/Failure';
import { Button } from '#/quarl/old/Button';
import { RadioGroup } from '#/quarl/old/RadioGroup';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { useOrder } from '#/shared/orders/useOrder';
import { testId } from '#/shared/theme/testIds';
import { FixedAmountInput } from './FixedAmountInput';
import { newQrCode } from './newQrCode';
import { QRCodePreviewBottomSheet } from './QRCodePreviewBottomSheet';
import { createQrCodeRules, emptyQrCodeForm, hasFixedAmount, type QrCodeForm } from './qrCodeForm';

const DESCRIPTION_LENGTH = 120;

/**
 * Files the events of this form under one screen name, so callers give just the object and the
 * action.
 */
function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.CREATE_QR_CODE,
    properties,
  });
}

/** Makes a code that customers scan to pay by UPI, which takes rupees only. */
export function CreateQRCode() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  // Doubles as the preview's switch: the sheet shows while there is an address, and clearing it
  // closes the sheet.
  const [imageUrl, setImageUrl] = useState('');

  // Declared before the form, though onEnd reads form.values. That works because the callbacks run
  // after the render has finished, when `form` has its value; reading it directly in this call
  // would throw.
  const creation = useOrder(newQrCode, {
    failureIcon: Failure,
    onSuccess: ({ imageURL }) => setImageUrl(imageURL),
    // Reports both outcomes. A success carries the code's id, and its amount when the answer about
    // a fixed amount is 'Yes'; a failure carries the message and the amount as it was typed, to
    // help explain it.
    onEnd(outcome) {
      const { usage, fixedAmount, amount } = form.values;
      const amountValue = readTypedAmount(amount);
      // Analytics gets the answer as the form holds it, 'Yes' or 'No', and not the boolean that
      // the order takes.
      const input = { qrUsage: usage, isFixedAmount: fixedAmount };
      track(
        'Create QR Code',
        'Response',
        outcome.end === 'DONE'
          ? {
              status: 'success',
              qrCodeId: outcome.result.id,
              ...input,
              amountValue: fixedAmount === 'Yes' ? amountValue : null,
            }
          : { status: 'failure', errorMessage: outcome.message, ...input, amountValue },
      );
    },
  });

  const form = useForm<QrCodeForm>({
    initialValues: emptyQrCodeForm,
    rules: createQrCodeRules(t),
    // Runs once the rules have accepted the values, so an empty or zero amount for a single
    // payment doesn't get here.
    onSubmit: (values) => {
      // Asks with the whole form and not the answer alone: a code for a single payment has a fixed
      // amount, although that question isn't shown for it.
      const isFixedAmount = hasFixedAmount(values);
      // Read in the smallest unit: "19.99" becomes 1999.
      const value = readTypedAmount(values.amount);
      // An amount that was typed earlier may still be in the form when it no longer applies. With
      // "19.99" left over, a single payment sends 1999, while many payments with the answer 'No'
      // send null.
      return creation.start({
        type: 'UPI_QR',
        usage: values.usage,
        isFixedAmount,
        amount: isFixedAmount && value ? { value, currency: { code: 'INR' } } : null,
        description: values.description,
      });
    },
  });
  const { usage, fixedAmount } = form.values;
  // Locks the radio buttons, the fields and the button, which keeps a second press from starting
  // another order.
  const isCreating = creation.isUnderWay;

  const changeFixedAmount = (answer: string) => {
    // React Native animates the next change of layout, so this has to come before the value that
    // brings the amount's field in. Answering 'No' takes the field away without an animation.
    if (answer === 'Yes') LayoutAnimation.easeInEaseOut();
    form.setFieldValue('fixedAmount', answer);
    // An error from before the choice must not show at the amount's field.
    form.setFieldTouched('amount', false);
  };

  // Reports the header's back button; viewAll goes back without this event.
  const handleBack = () => {
    track('Back', 'Clicked');
    goBack();
  };

  // Counts the press before the rules are checked, so presses with refused values are reported as
  // well. A 'Response' follows just when an order was started.
  const handleCreate = () => {
    track('Create QR Code', 'Clicked');
    form.submitForm();
  };

  // Closes the preview before leaving, and asks for a rating once the way back has begun. Closing
  // the preview by itself clears the address too, but stays on the form.
  const viewAll = () => {
    setImageUrl('');
    goBack();
    triggerRatingSheet('qrCodeCreationSuccess', AppScreenNames.CREATE_QR_CODE);
  };

  // The two amount sections have different keys, so React builds a new section when the usage
  // changes and doesn't reuse the other one's fields. The typed amount survives this, because it
  // is kept in the form. For many payments the amount's field appears after the answer 'Yes'; for
  // a single payment it is there from the start.
  return (
    <FormPage
      form={form}
      header={
        <Header
          title={t('createQRCode.headerTitle')}
          onBack={handleBack}
          backTestID={testId('back-button')}
          testID={testId('create-qr-header')}
        />
      }
      footer={
        <Button
          size="large"
          block
          disabled={isCreating}
          onClick={handleCreate}
          testID={testId('create-qr-code-button')}
        >
          {t(
            isCreating
              ? 'createQRCode.creatingQRCodeButtonLabel'
              : 'createQRCode.createQRCodeButtonLabel',
          )}
        </Button>
      }
    >
      <FormSection>
        <Question>{t('createQRCode.qrUsage')}</Question>
        <RadioGroup
          value={usage}
          onChange={(value) => form.setFieldValue('usage', value)}
          accessibilityLabel={t('createQRCode.qrUsage')}
        >
          <RadioGroup.Option
            value="MULTIPLE_USE"
            title={t('createQRCode.qrUsageFirstOption')}
            helpText={t('createQRCode.multiplePaymentsHelpText')}
            disabled={isCreating}
            testID={testId('qr-usage-radio-input-multiple')}
          />
          <RadioGroup.Option
            value="SINGLE_USE"
            title={t('createQRCode.qrUsageSecondOption')}
            helpText={t('createQRCode.singlePaymentHelpText')}
            disabled={isCreating}
            testID={testId('qr-usage-radio-input-single')}
          />
        </RadioGroup>
      </FormSection>
      {usage === 'MULTIPLE_USE' ? (
        <FormSection key="multiple">
          <Question testID={testId('fixed-amount-description-multiple')}>
            {t('createQRCode.acceptOnlyFixedAmountDescriptionForMultiple')}
          </Question>
          <RadioGroup
            value={fixedAmount}
            onChange={changeFixedAmount}
            accessibilityLabel={t('createQRCode.acceptOnlyFixedAmountDescriptionForMultiple')}
          >
            <RadioGroup.Option
              value="No"
              title={t('createQRCode.fixedAmountFirstOption')}
              disabled={isCreating}
              testID={testId('fixed-amount-radio-input-no')}
            />
            <RadioGroup.Option
              value="Yes"
              title={t('createQRCode.fixedAmountSecondOption')}
              disabled={isCreating}
              testID={testId('fixed-amount-radio-input-yes')}
            />
          </RadioGroup>
          {fixedAmount === 'Yes' && (
            <FixedAmountInput disabled={isCreating} testID="fixed-amount-input-multiple" />
          )}
        </FormSection>
      ) : (
        <FormSection key="single">
          <Question testID={testId('fixed-amount-description-single')}>
            {t('createQRCode.acceptOnlyFixedAmountDescriptionForSingle')}
          </Question>
          <FixedAmountInput disabled={isCreating} testID="fixed-amount-input-single" />
        </FormSection>
      )}
      <FormSection>
        <Question>
          {t('createQRCode.description')}{' '}
          <Text size="small" weight="regular" color="shade.960">
            {t('createQRCode.optional')}
          </Text>
        </Question>
        <TextField
          name="description"
          accessibilityLabel={t('createQRCode.description')}
          helpText={t('createQRCode.descriptionHelpText')}
          maxLength={DESCRIPTION_LENGTH}
          autoCapitalize="none"
          keyboardType={os === 'ios' ? 'ascii-capable' : 'visible-password'}
          disabled={isCreating}
          testID={testId('qrcode-description')}
        />
      </FormSection>
      {imageUrl && (
        <QRCodePreviewBottomSheet
          qrImageUrl={imageUrl}
          onClose={() => setImageUrl('')}
          onCTAButtonClick={viewAll}
        />
      )}
    </FormPage>
  );
}

/**
 * A section's heading. Its role lets screen readers announce it as one, and the radio groups
 * repeat the same text as their label, since nothing else ties them to the heading.
 */
function Question({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <Text size="large" weight="bold" accessibilityRole="header" testID={testID}>
      {children}
    </Text>
  );
}
