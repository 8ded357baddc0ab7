/*
 * Shows the activation form's cards, the sheet of business categories and the modals that follow a
 * submission, all on made-up data. The cards share one form that starts from STORED, and its
 * footer prints the update that the current values would give. A button hands the cards a
 * reviewer's comments, or takes them away again. Sheets and modals are opened by plain buttons,
 * with local state in place of server answers. All of it runs as one screen inside AppFrame,
 * beside a second screen for web pages.
 */
import { useState } from 'react';
import { object } from 'yup';
import { BankDetailsCard } from '#/features/activation/fields/BankDetailsCard';
import { BusinessAddressCard } from '#/features/activation/fields/BusinessAddressCard';
import { BusinessDetailsCard } from '#/features/activation/fields/BusinessDetailsCard';
import { CompanyDetailsCard } from '#/features/activation/fields/CompanyDetailsCard';
import { OperationAddressCard } from '#/features/activation/fields/OperationAddressCard';
import { PanDetailsCard } from '#/features/activation/fields/PanDetailsCard';
import { SubCategorySheet } from '#/features/activation/fields/SubCategorySheet';
import { WebsiteDetailsCard } from '#/features/activation/fields/WebsiteDetailsCard';
import { DocumentsSubmittedModal } from '#/features/activation/outcomes/DocumentsSubmittedModal';
import { L1SubmissionModal } from '#/features/activation/outcomes/L1SubmissionModal';
import type { L1Outcome } from '#/features/activation/outcomes/l1Outcome';
import {
  ACTIVATION_FIELDS,
  getChangedAndValidFields,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import type { DedupeStatus } from '#/features/activation/record/activationRecord';
import type {
  BusinessCategory,
  BusinessSubCategory,
} from '#/features/activation/record/businessCategories';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { Form } from '#/shared/forms/Form';
import { useForm } from '#/shared/forms/useForm';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';
import { OtherPage } from '../forms/OtherPage';

/**
 * The value is the name in lower case, so 'Books' becomes 'books'. STORED refers to a subcategory
 * by that value, so a change of this rule has to be made there too.
 */
const createSubCategory = (name: string): BusinessCategory['subCategories'][number] => ({
  name,
  value: name.toLowerCase(),
  activationFlow: 'WHITELIST',
  nonRegisteredActivationFlow: 'WHITELIST',
});

/**
 * Kept apart from CATEGORIES because SHEETS offers it alone as well.
 */
const ECOMMERCE: BusinessCategory = {
  categoryName: 'Ecommerce',
  categoryValue: 'ecommerce',
  subCategories: ['Books', 'Grocery'].map(createSubCategory),
};
/**
 * The three entries differ in how many subcategories they hold: two, one and none. The empty list
 * shows how a category without a choice below it looks.
 */
const CATEGORIES: BusinessCategory[] = [
  ECOMMERCE,
  {
    categoryName: 'Healthcare',
    categoryValue: 'healthcare',
    subCategories: [createSubCategory('Pharmacy')],
  },
  { categoryName: 'Others', categoryValue: 'others', subCategories: [] },
];

/**
 * The spread comes first, so that the sample values below replace what readFields gives for a null
 * record; put last, it would overwrite them. Category and subcategory must match values in
 * CATEGORIES, as 'ecommerce' and 'books' do. The same object is both the form's start and the base
 * that changes are compared with.
 */
const STORED = {
  ...readFields(null, ACTIVATION_FIELDS),
  businessType: 'LLP',
  businessCategory: 'ecommerce',
  businessSubcategory: 'books',
  businessModel: 'Books',
  hasWebsite: true,
  businessWebsite: 'https://loom.example',
  billingLabel: 'Lotus & Loom',
  businessRegisteredPin: '560038',
  hasSameAddress: true,
  bankAccountNumber: '50100012345678',
  hasNoGstin: false,
};

/**
 * The keys are field names that STORED also fills, so each comment belongs to a field that already
 * has an answer.
 */
const COMMENTS = {
  businessModel: 'Which books do you sell, and to whom?',
  businessWebsite: 'Your website has no refund policy.',
  billingLabel: 'Is this what your customers call you?',
  businessRegisteredPin: 'The post office knows this place by another code.',
  bankAccountNumber: 'Your cheque shows another number.',
};

/**
 * Two of the cards, for the operation address and the company details, take no comments and are
 * left out while the reviewer asks. Whatever was typed outlives the switch, because the form is
 * held here, above the cards.
 */
function Cards() {
  const [isAsked, setIsAsked] = useState(false);
  // An empty schema adds no rules, so sample values needn't satisfy the real ones.
  const form = useForm({ initialValues: STORED, rules: object() });
  // Undefined, not an empty object, stands for no reviewer's questions.
  const clarificationFields = isAsked ? COMMENTS : undefined;
  // Worked out again on every render from STORED and the current values, which lets the footer
  // follow the typing. Nothing is sent.
  const update = toActivationUpdate(getChangedAndValidFields(STORED, form.values, {}));
  return (
    <>
      <Button size="small" onClick={() => setIsAsked(!isAsked)}>
        {isAsked ? 'Show all fields' : 'Have a reviewer ask'}
      </Button>
      <View height="760px">
        <Form form={form} footer={<Text size="xsmall">{JSON.stringify(update)}</Text>}>
          <BusinessDetailsCard
            record={null}
            categories={CATEGORIES}
            reloadCategories={() => {}}
            clarificationFields={clarificationFields}
          />
          <WebsiteDetailsCard clarificationFields={clarificationFields} />
          <PanDetailsCard record={null} clarificationFields={clarificationFields} />
          <BusinessAddressCard clarificationFields={clarificationFields} />
          {!isAsked && <OperationAddressCard record={null} />}
          <BankDetailsCard clarificationFields={clarificationFields} />
          {!isAsked && <CompanyDetailsCard record={null} />}
        </Form>
      </View>
    </>
  );
}

/**
 * The keys serve as button labels. The second list has a single category, to show the sheet when
 * there is nothing to choose between at the upper level.
 */
const SHEETS = { 'All categories': CATEGORIES, 'One category': [ECOMMERCE] };

function Sheets() {
  // One state holds both what is offered and whether the sheet is open: undefined means closed,
  // and a list means open with that list. The two can't disagree, but the sheet gets an empty list
  // as soon as it is told to hide.
  const [categories, setCategories] = useState<BusinessCategory[]>();
  // Kept apart from the offered list, so the last choice stays on show after the sheet is closed,
  // also when it is closed without a new choice.
  const [chosen, setChosen] = useState<BusinessSubCategory>();
  return (
    <>
      {Object.entries(SHEETS).map(([title, offered]) => (
        <Button key={title} size="small" onClick={() => setCategories(offered)}>
          {title}
        </Button>
      ))}
      <Text>{`Chosen: ${chosen?.name ?? 'nothing'}`}</Text>
      <SubCategorySheet
        visible={Boolean(categories)}
        categories={categories ?? []}
        onClose={() => setCategories(undefined)}
        onSelect={(subCategory) => {
          // Clearing the list is what hides the sheet after a choice; without it, visible would
          // stay true until onClose is called.
          setChosen(subCategory);
          setCategories(undefined);
        }}
      />
    </>
  );
}

/**
 * The satisfies clause checks each value against L1Outcome, so an outcome that is renamed there
 * fails the type check here.
 */
const OUTCOMES = {
  'Not supported': 'businessNotSupported',
  'Under review': 'kycUnderReview',
  'More details': 'submitKycDetails',
  'Payments enabled': 'paymentsEnabled',
} as const satisfies Record<string, L1Outcome>;

/**
 * Null means closed for both modals. Each has its own state, so closing one leaves the other as it
 * is.
 */
function Outcomes() {
  const [outcome, setOutcome] = useState<L1Outcome | null>(null);
  // While this is null the modal is hidden but is still given a status, 'passed'. Both buttons
  // show it with paymentsEnabled set, so the two cases differ in the status alone.
  const [dedupeStatus, setDedupeStatus] = useState<DedupeStatus | null>(null);
  return (
    <>
      {Object.entries(OUTCOMES).map(([title, shown]) => (
        <Button key={title} size="small" onClick={() => setOutcome(shown)}>
          {title}
        </Button>
      ))}
      <Button size="small" onClick={() => setDedupeStatus('passed')}>
        Papers sent
      </Button>
      <Button size="small" onClick={() => setDedupeStatus('partial_match')}>
        Papers sent, payments paused
      </Button>
      <L1SubmissionModal
        outcome={outcome}
        onClose={() => setOutcome(null)}
        showBankAndCompanyDetailTab={() => {}}
      />
      <DocumentsSubmittedModal
        visible={dedupeStatus !== null}
        dedupeStatus={dedupeStatus ?? 'passed'}
        paymentsEnabled
        onClose={() => setDedupeStatus(null)}
      />
    </>
  );
}

/**
 * Passed to AppFrame as a screen, not rendered directly, so the cards and modals in it live inside
 * the frame's navigation.
 */
function Pieces() {
  return (
    <View>
      <Example title="A sheet of all lines of business">
        <Sheets />
      </Example>
      <Example title="What comes of the forms">
        <Outcomes />
      </Example>
      <Example title="Cards of the forms" direction="column">
        <Cards />
      </Example>
    </View>
  );
}

/**
 * The snackbar provider stands around the frame, so both screens are below it. The fixed height
 * bounds the frame, which would otherwise have to find its height within a scrolling page.
 */
export default function ActivationForms() {
  return (
    <SnackbarProvider>
      <View height="1000px">
        <AppFrame screens={{ ActivationTabs: Pieces, WebView: OtherPage }} />
      </View>
    </SnackbarProvider>
  );
}
