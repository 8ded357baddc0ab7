/*
 * Shows the form for a new login email and sends the request. The address is typed twice and
 * checked by the rules from createEmailRules; a valid form goes through submitForm to send.
 * Success opens the bottom sheet, which names the new and the current address, while a failure
 * goes to showFailure and leaves the form open. Both ends are tracked.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserDetails } from '#/core/user/useUserDetails';
import { useChangeFailure } from '#/features/auth/stepUp/useChangeFailure';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { CheckField } from '#/shared/forms/CheckField';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { MERCHANT_EMAIL_UPDATE_MUTATION } from './documents';
import { EmailUpdateBottomSheet } from './EmailUpdateBottomSheet';
import { createEmailRules } from './emailRules';

/**
 * The keys must match the names of the fields below and, for the two addresses, the keys in
 * createEmailRules.
 */
const EMPTY_FORM = { email: '', confirmEmail: '', newEmailAsPrimaryContact: false };

const track = createTracker(AppScreenNames.EMAIL_UPDATE);

/** Takes the address with which the owner wants to sign in from now on. */
export function EmailUpdate() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const showFailure = useChangeFailure();
  const { userEmail } = useUserDetails();
  // Only a successful answer sets this to true; closing the sheet or pressing its button sets it
  // back.
  const [isNewsOpen, setIsNewsOpen] = useState(false);

  const { send, isSending } = useRequest(MERCHANT_EMAIL_UPDATE_MUTATION, {
    subject: () => t('emailUpdate.request'),
    // Only DONE is tracked as a success. A lost answer counts as a failure here, even though the
    // server may have accepted the address.
    onEnd: (outcome) =>
      track(
        'New Login Email',
        'Submitted',
        outcome.end === 'DONE'
          ? { result: 'success' }
          : { result: 'failure', failureMessage: outcome.message },
      ),
    onSuccess: () => setIsNewsOpen(true),
    onFailure: (failure) =>
      // After a lost answer, only the server's e-mail to the new address tells whether it was
      // changed.
      showFailure(failure, failure.end === 'UNKNOWN' ? t('emailUpdate.noAnswer') : failure.message),
  });

  // confirmEmail serves the rules alone. What goes to the server is the address and whether it
  // also becomes the contact email, which is false unless the box is ticked.
  const form = useForm({
    initialValues: EMPTY_FORM,
    rules: createEmailRules(t),
    onSubmit: ({ email, newEmailAsPrimaryContact }) =>
      send({ updatedEmail: email, shouldUpdateContactEmail: newEmailAsPrimaryContact }),
  });

  // The empty list makes this one event per opening of the screen, not one per render.
  useEffect(() => track('Change Login Email', 'Viewed'), []);

  // Enter in the first field moves on only if the address has no error. With "a@b" the focus stays
  // where it is, so the owner can finish the address.
  const goToConfirmation = () => {
    if (!form.errors.email) form.fields.goToNext('email');
  };

  // Unlike handleClose, which leaves the owner on the form, the sheet's button also leaves the
  // screen. The sheet is closed first.
  const handleBottomsheetButtonClick = () => {
    setIsNewsOpen(false);
    goBack();
  };

  // The button is disabled while a request is under way, so a second press cannot send the same
  // change twice. The sheet takes the new address from the form's values, which therefore have to
  // stay filled after success.
  return (
    <>
      <FormPage
        form={form}
        header={
          <Header
            title={t('emailUpdate.headerTitle')}
            testID={testId('email-update-header')}
            onBack={goBack}
            backTestID={testId('email-update-back-button')}
          />
        }
        footer={
          <Button
            size="large"
            block
            disabled={!form.isValid || isSending}
            onClick={form.submitForm}
            testID={testId('proceed-button')}
          >
            {isSending ? t('emailUpdate.proceeding') : t('emailUpdate.proceed')}
          </Button>
        }
      >
        <FormSection title={t('emailUpdate.title')} description={t('emailUpdate.description')}>
          <TextField
            name="email"
            label={t('emailUpdate.emailLabel')}
            type="email"
            autoComplete="off"
            onSubmit={goToConfirmation}
            onBlur={() => track('New Login Email', 'Entered')}
            testID={testId('email-input')}
          />
          <TextField
            name="confirmEmail"
            label={t('emailUpdate.confirmEmailLabel')}
            type="email"
            autoComplete="off"
            testID={testId('confirm-email-input')}
          />
          <CheckField
            name="newEmailAsPrimaryContact"
            title={t('emailUpdate.primaryEmailAsContactCheckboxTitle')}
            helpText={`${t('emailUpdate.primaryEmailAsContactCheckboxHelpText')}\n${userEmail}`}
            onChange={(value) => {
              // configureNext covers just the next layout update, so it has to be called again at
              // each change of the box.
              LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
              track('Set As Primary Email', 'Checked', { value });
            }}
            testID={testId('email-update-checkbox')}
          />
        </FormSection>
      </FormPage>
      <EmailUpdateBottomSheet
        visible={isNewsOpen}
        updatedEmail={form.values.email}
        currentEmail={userEmail}
        handleClose={() => setIsNewsOpen(false)}
        handleBottomsheetButtonClick={handleBottomsheetButtonClick}
      />
    </>
  );
}
