/*
 * Edits a shop record in a form that is checked against rules and saved after a short wait,
 * without a server. ShopForm keeps the record that feeds the initial values and a list of what was
 * sent, printed at the bottom. Two buttons replace the record while the form is open, as an answer
 * arriving late would. The header's back button goes through useLeaveQuestion to onLeave, with
 * which Shop takes the whole form away.
 */
import { useState } from 'react';
import { boolean, mixed, object, string } from 'yup';
import type { UploadFile } from '#/graphql/graphql';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { AmountField } from '#/shared/forms/AmountField';
import { CheckField } from '#/shared/forms/CheckField';
import { ChoiceField } from '#/shared/forms/ChoiceField';
import { CommentField } from '#/shared/forms/CommentField';
import { DayField } from '#/shared/forms/DayField';
import { FileField } from '#/shared/forms/FileField';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { LeaveQuestion } from '#/shared/forms/LeaveQuestion';
import { PhoneField } from '#/shared/forms/PhoneField';
import { SwitchField } from '#/shared/forms/SwitchField';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { useLeaveQuestion } from '#/shared/forms/useLeaveQuestion';

const STATES = [
  { label: 'Karnataka', value: 'KA' },
  { label: 'Kerala', value: 'KL' },
  { label: 'Tamil Nadu', value: 'TN' },
];

/**
 * Trimming comes before the length check, so '  Ab  ' counts as 2 characters and fails the minimum
 * of 4, while 'Loom' passes. A certificate of null fails as missing, but openedOn may be null
 * because it is nullable.
 */
const rules = object({
  name: string().trim().required('Required').min(4, 'Enter a name of at least 4 characters'),
  phone: string().trim().length(10, 'Enter a 10 digit number only.'),
  state: string().required('Choose a state'),
  limit: string().required('Enter an amount'),
  openedOn: string().nullable(),
  about: string(),
  code: string().length(6, 'Enter the 6 digits of the message'),
  certificate: mixed().required('Upload the certificate'),
  comment: string(),
  hasWhatsApp: boolean(),
  hasConsented: boolean().isTrue('Tick the box to go on'),
});

/**
 * Serves as the first record and, through inference, as the type of all later ones. Without the
 * casts the two null fields would accept nothing but null. The keys have to match those of rules
 * and the name props of the fields. Consent starts false, which its rule refuses, so the user has
 * to tick it.
 */
const EMPTY = {
  name: '',
  phone: '',
  state: '',
  limit: '',
  openedOn: null as string | null,
  about: '',
  code: '',
  certificate: null as UploadFile | null,
  comment: '',
  hasWhatsApp: true,
  hasConsented: false,
};

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function ShopForm({ onLeave }: { onLeave: () => void }) {
  // Opening another page goes straight through navigate and doesn't pass through leave.
  const { navigate } = useAppNavigation();
  // The first button below sets a new object with equal contents, the second one also changes the
  // name. Together they show whether the form tells records apart by content or by identity, and
  // what becomes of text typed before.
  const [record, setRecord] = useState(EMPTY);
  // The newest line comes last. While the list is empty, at(-1) gives undefined and the second
  // text stays blank.
  const [sent, setSent] = useState<string[]>([]);
  const form = useForm({
    initialValues: record,
    rules,
    onSubmit: async (values) => {
      // Keeps the promise pending for half a second, long enough to see the button while it saves.
      await wait(500);
      // Validation leaves the form's values as they were typed, so cast applies the trimming
      // again: ' Lotus ' is listed as 'Lotus'. The certificate is read from values, where it still
      // has the type UploadFile.
      const { name, state, limit } = rules.cast(values);
      // Builds on the earlier list and not on sent, which after the wait could be out of date in
      // this closure. A line reads like 'Lotus, KA, 500, gst.pdf'.
      setSent((earlier) => [...earlier, [name, state, limit, values.certificate?.name].join(', ')]);
    },
  });
  // Both results belong together: leave goes to the header, and question is spread into the
  // LeaveQuestion at the end of the page.
  const { leave, question } = useLeaveQuestion({ hasChanges: form.dirty, onLeave });

  return (
    <FormPage
      form={form}
      header={<Header title="Shop" onBack={leave} />}
      footer={
        <Button size="large" block disabled={form.isSubmitting} onClick={form.submitForm}>
          {form.isSubmitting ? 'Saving...' : 'Save'}
        </Button>
      }
    >
      <FormSection title="Shop" description="Customers see this on their bills">
        <TextField name="name" label="Shop name" helpText="As mentioned in the PAN" />
        <PhoneField name="phone" label="Mobile number" />
        <ChoiceField
          name="state"
          label="State"
          title="Select state"
          searchLabel="Search states"
          data={STATES}
        />
        <AmountField name="limit" label="Largest payment" currency="INR" />
        <DayField name="openedOn" label="Open since" helpText="Left empty, from today" />
        <TextField name="about" label="What do you sell?" multiline />
      </FormSection>
      <FormSection title="GST certificate">
        <CommentField name="comment" />
        <FileField name="certificate" title="Upload GST certificate" helpText="JPG, PNG or PDF" />
      </FormSection>
      <FormSection title="Consent">
        <TextField name="code" label="OTP" type="number" returnKeyType="done" />
        <SwitchField name="hasWhatsApp" label="Updates on WhatsApp" />
        <CheckField name="hasConsented" title="I have read the terms" />
      </FormSection>
      <FormSection>
        <Button variant="secondary" onClick={() => setRecord({ ...record })}>
          An equal answer arrives
        </Button>
        <Button variant="secondary" onClick={() => setRecord({ ...record, name: 'Lotus & Loom' })}>
          A new answer arrives
        </Button>
        <Button
          variant="secondary"
          onClick={() => navigate(RouteNames.WEBVIEW, { url: '', title: '' })}
        >
          Open another page
        </Button>
        <Text size="xsmall">{`Sent ${sent.length} times`}</Text>
        <Text size="xsmall">{sent.at(-1)}</Text>
      </FormSection>
      <LeaveQuestion {...question} />
    </FormPage>
  );
}

/** A form that was left is gone with all that was typed. */
export function Shop() {
  // Setting false unmounts ShopForm along with its record and its list of sent lines. Opening it
  // again starts from EMPTY and "Sent 0 times", even if a new answer had arrived before.
  const [isOpen, setIsOpen] = useState(true);
  if (isOpen) {
    return (
      <DocumentUploadBottomSheetProvider>
        <ShopForm onLeave={() => setIsOpen(false)} />
      </DocumentUploadBottomSheetProvider>
    );
  }
  return (
    <View padding={3}>
      <Button onClick={() => setIsOpen(true)}>Open the form</Button>
    </View>
  );
}
