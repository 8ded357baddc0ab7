/*
 * Collects the addresses of a business and saves them if they have changed. An individual is asked
 * for the operational address alone; others give the registered one and can tick a box instead of
 * filling in a second. A submission passes the rules first, then a check that the shown pincodes
 * have been looked up, and only then is it saved or, if unchanged, skipped. The pincode check
 * reads the Apollo cache and sends no request of its own.
 */
import { useApolloClient } from '@apollo/client/react';
import { LayoutAnimation } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { OnboardingStackScreen } from '#/features/onboarding/pager/OnboardingStackScreen';
import type { OnboardingPageProps } from '#/features/onboarding/pager/onboardingPages';
import { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import { ADDRESS_BY_PINCODE_QUERY } from '#/graphql/activationFormDocuments';
import { useTranslation } from '#/i18n/i18n';
import { CheckField } from '#/shared/forms/CheckField';
import { FormSection } from '#/shared/forms/FormSection';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { AddressFields } from './AddressFields';
import {
  createAddressPageRules,
  getAddressUpdate,
  getShownPins,
  isIndividual,
  OPERATION_FIELDS,
  readAddresses,
} from './addressAnswers';

const { track, trackField, trackSubmitted } = createPageTracker(
  AppScreenNames.BUSINESS_ADDRESS_DETAILS,
);

/** The page of the guided onboarding that asks where the business is. */
export function BusinessAddressDetails({ record, handleContinue }: OnboardingPageProps) {
  const { t } = useTranslation();
  const client = useApolloClient();
  // Serves twice: the form validates with these rules, and the submission casts the values with
  // them.
  const rules = createAddressPageRules(t, record);
  const form = useForm({ initialValues: readAddresses(record), rules });
  const { hasSameAddress } = form.values;
  const { send, isSending } = useActivationUpdate({
    subject: t('businessAddressOnboarding.title'),
    onSuccess: handleContinue,
  });

  // Reads the cache alone, where readQuery gives null if the data for this pincode isn't there. A
  // lookup that failed or never ran therefore counts as unknown. The variables must equal those of
  // the lookup that filled the cache, so callers pass the pin trimmed.
  const isPinKnown = (pincode: string) =>
    client.readQuery({ query: ADDRESS_BY_PINCODE_QUERY, variables: { pincode } }) !== null;

  const handleSameAddressToggle = (isSame: boolean) => {
    track('Form Field', 'Interacted', {
      fieldName: 'Operational Address',
      fieldType: 'checkbox',
      operationalAddress: isSame ? 'check' : 'uncheck',
    });
    // Has to come before the values change, since it animates the next layout, in which the second
    // section appears or goes.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // Emptied in both directions. Ticking the box leaves no old address behind in fields that are
    // now hidden, and unticking it starts with blank ones.
    for (const field of OPERATION_FIELDS) form.setFieldValue(field, '');
  };

  const handleSubmit = () => {
    if (!form.isValid) return form.showErrors();
    // Looks at the shown pins only, so a pin in a hidden section can't hold the merchant back.
    const unknownPin = getShownPins(record, form.values).find(
      (pin) => !isPinKnown(form.values[pin].trim()),
    );
    // Nobody could be asked about it. The field says so, and offers to ask again.
    if (unknownPin) return form.fields.goToFirst((name) => name === unknownPin);
    // Comes after the pin check, so even an unchanged form stays here while one of its pincodes is
    // unknown.
    if (!form.dirty) return handleContinue();
    trackSubmitted({
      businessRegisteredAddress: 'text',
      businessRegisteredPin: 'text',
      businessRegisteredCity: 'text',
      businessRegisteredState: 'select',
      businessOperationalAddress: 'text',
      businessOperationalAddressPin: 'text',
      businessOperationalCity: 'text',
      businessOperationalState: 'select',
    });
    // The flag is spread first, so a value of the same name among the cast ones would replace it.
    send(getAddressUpdate(record, { hasSameAddress, ...rules.cast(form.values) }));
  };

  return (
    <OnboardingStackScreen form={form} isSubmitting={isSending} onContinue={handleSubmit}>
      <FormSection
        title={t('businessAddressOnboarding.title')}
        description={t('businessAddressOnboarding.titleDescription')}
      >
        {isIndividual(record) ? (
          <AddressFields place="Operation" trackField={trackField} />
        ) : (
          <>
            <AddressFields place="Registered" trackField={trackField} />
            <CheckField
              name="hasSameAddress"
              size="large"
              title={t('activation.operationalAddressCheckboxTitle')}
              helpText={t('activation.operationalAddressCheckboxHelpText')}
              onChange={handleSameAddressToggle}
              testID={testId('operation-address-toggle')}
            />
          </>
        )}
      </FormSection>
      {!isIndividual(record) && !hasSameAddress && (
        <FormSection title={t('activation.businessOperationAddressCardHeader')}>
          <AddressFields place="Operation" trackField={trackField} />
        </FormSection>
      )}
    </OnboardingStackScreen>
  );
}
