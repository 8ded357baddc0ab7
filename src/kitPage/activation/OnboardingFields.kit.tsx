/*
 * Shows the company and contact fields of onboarding in one form, drawn twice for two kinds of
 * signup. The fields take no props here: what tells the two cases apart is put into the form's
 * initial values. The rules are the company's and the contact's, merged into a single schema.
 */
import { object } from 'yup';
import { createCompanyRules } from '#/features/activation/fields/companyRules';
import { createContactRules } from '#/features/activation/fields/contactRules';
import { BusinessWebsite, CIN, GSTIN } from '#/features/onboarding/pages/CompanyFields';
import {
  ContactEmail,
  ContactName,
  ContactNumber,
} from '#/features/onboarding/pages/ContactFields';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Form } from '#/shared/forms/Form';
import { FormSection } from '#/shared/forms/FormSection';
import { useForm } from '#/shared/forms/useForm';
import { Example } from '../Example';

type Signup = { isSignUpViaEmail: boolean; isEmailVerified: boolean };

function Fields(signup: Signup) {
  const { t } = useTranslation();
  // Signing up by e-mail without proof leaves both e-mail and number empty; signing up by phone
  // with a proved address fills both. The spread adds the two flags themselves as values, next to
  // label and help texts that are form values too. The company rules are those for 'PRIVATE'.
  const form = useForm({
    initialValues: {
      businessWebsiteUrl: '',
      cin: '',
      cinInputLabel: t('activation.cinLabel'),
      gstin: '',
      contactName: '',
      contactEmail: signup.isEmailVerified ? 'asha@loom.example' : '',
      contactEmailHelpText: t('activation.contactEmailHelpText'),
      contactNumber: signup.isSignUpViaEmail ? '' : '9876543210',
      ...signup,
    },
    rules: object(createCompanyRules(t, 'PRIVATE')).concat(createContactRules(t)),
  });
  return (
    <View height="840px">
      <Form form={form}>
        <FormSection title={t('activation.companyDetails')}>
          <BusinessWebsite />
          <CIN />
          <GSTIN />
        </FormSection>
        <FormSection title={t('activation.contactDetails')}>
          <ContactName />
          <ContactEmail />
          <ContactNumber />
        </FormSection>
      </Form>
    </View>
  );
}

export default function OnboardingFields() {
  return (
    <>
      <Example title="Who signed up by e-mail, and hasn't proved it" direction="column">
        <Fields isSignUpViaEmail isEmailVerified={false} />
      </Example>
      <Example title="Who signed up by phone, and has proved an e-mail address" direction="column">
        <Fields isSignUpViaEmail={false} isEmailVerified />
      </Example>
    </>
  );
}
