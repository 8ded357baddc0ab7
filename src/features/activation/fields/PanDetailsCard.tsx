/*
 * Asks for PANs and the names that go with them, and suggests a billing label from one of those
 * names. Which inputs and help texts appear depends on the business type in the record, while the
 * suggestion is taken from what is in the form. When the merchant leaves the name field that
 * counts for its type, `proposeBillingLabel` offers that name, unless a label is already there.
 * While the merchant answers a reviewer, nothing is suggested.
 */
import { isCheckFailed } from '#/features/activation/record/activationRecord';
import { isAsked } from '#/features/activation/record/activationTabs';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { useProposal } from '#/shared/forms/useProposal';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { ActivationFormField } from './ActivationFormField';
import { BillingLabelHelp } from './BillingLabelHelp';

/**
 * Help texts for the signatory's PAN by business type. Types without an entry of their own, and a
 * missing type, use `other`.
 */
const SIGNATORY_HELP = {
  UNREGISTERED: 'activation.businessUnregisteredSignatoryPanInputHelpText',
  HUF: 'activation.businessHUFSignatoryPanInputHelpText',
  other: 'activation.businessSignatoryPanInputHelpText',
} as const;

type PanDetailsCardProps = { record: ActivationData; clarificationFields?: ClarificationFields };

/**
 * Asks for the PANs of the owner and the business, the names on them, and the name on customers'
 * bills.
 */
export function PanDetailsCard({ record, clarificationFields }: PanDetailsCardProps) {
  const { t } = useTranslation();
  const { values } = useFormContext<Record<string, string>>();
  const propose = useProposal();
  const type = record?.business?.type?.value;
  const isIndividual = type === 'UNREGISTERED';
  // A failed check of the owner's PAN puts an error in place of the card's description. A merchant
  // who answers a reviewer doesn't get it.
  const isPanRefused = isCheckFailed(record?.stakeholder?.panVerificationStatus);

  // Never replaces a label that the merchant can see, though one of spaces alone counts as empty.
  // With the label `'  '` and the name `ABC`, `ABC` is proposed; with the label `Shop`, nothing
  // happens. The default covers a name that the form doesn't hold yet.
  const proposeBillingLabel = (name = '') => {
    if (clarificationFields || values.billingLabel?.trim()) return;
    propose('billingLabel', name);
  };

  return (
    <ActivationCard
      title={t('activation.panDetailsCardHeader')}
      description={t('activation.panDetailsCardSubHeader')}
      errorText={
        isPanRefused && !clarificationFields
          ? t('activation.bankAndCompanyDetailsStepError')
          : undefined
      }
      eventTitle="Pan Details Card"
      tab="businessDetails"
      clarificationFields={clarificationFields}
    >
      {(clarificationFields || isAsked('companyPan', type)) && (
        <ActivationFormField name="companyPan" eventName="Business Pan">
          {(field) => (
            <TextField
              {...field}
              label={t('activation.businessPanInputLabel')}
              helpText={t('activation.businessPanInputHelpText')}
              autoCapitalize="characters"
              edit={removeSeparators}
            />
          )}
        </ActivationFormField>
      )}
      {isAsked('businessName', type) && (
        <ActivationFormField name="businessName" eventName="Business Name">
          {({ name, onFocus, onBlur }) => (
            <TextField
              name={name}
              label={t('activation.businessNameInputLabel')}
              helpText={t('activation.businessNameInputHelpText')}
              autoCapitalize="none"
              onFocus={onFocus}
              onBlur={() => {
                // The field's own `onBlur` still has to run, or leaving it would no longer be
                // tracked. That is why the handlers are passed one by one here and not spread as
                // in the other fields.
                onBlur();
                proposeBillingLabel(values.businessName);
              }}
            />
          )}
        </ActivationFormField>
      )}
      <ActivationFormField name="promoterPan" eventName="Business Signatory Pan">
        {(field) => (
          <TextField
            {...field}
            label={t('activation.businessSignatoryPanInputLabel')}
            helpText={t(SIGNATORY_HELP[type === 'UNREGISTERED' || type === 'HUF' ? type : 'other'])}
            autoCapitalize="characters"
            edit={removeSeparators}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name="promoterPanName" eventName="Business Signatory Name">
        {({ name, onFocus, onBlur }) => (
          <TextField
            name={name}
            label={t('activation.businessSignatoryNameInputLabel')}
            helpText={t('activation.businessSignatoryNameInputHelpText')}
            autoCapitalize="none"
            onFocus={onFocus}
            onBlur={() => {
              onBlur();
              // For an individual the label comes from the signatory's name. For other types this
              // name is the signatory's and not the business's, so it isn't proposed.
              if (isIndividual) proposeBillingLabel(values.promoterPanName);
            }}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name="billingLabel" eventName="Billing Label">
        {(field) => (
          <>
            <TextField
              {...field}
              label={t('activation.billingLabel')}
              helpText={t('activation.billingLabelHelpText')}
              autoCapitalize="none"
            />
            <BillingLabelHelp />
          </>
        )}
      </ActivationFormField>
    </ActivationCard>
  );
}
