/*
 * Asks for the company's registration number and its GSTIN, or lets the merchant tick that it has
 * no GSTIN, which takes that input away. Normally `isAsked` decides by business type whether the
 * registration number is needed. While the merchant answers a reviewer, the comments decide
 * instead, and the checkbox is left out.
 */
import { LayoutAnimation } from 'react-native';
import { trackOnForm } from '#/features/activation/formEvents';
import { isAsked } from '#/features/activation/record/activationTabs';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { CheckField } from '#/shared/forms/CheckField';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { ActivationFormField } from './ActivationFormField';
import { editCin } from './companyRules';

type CompanyDetailsCardProps = {
  record: ActivationData;
  clarificationFields?: ClarificationFields;
};

/** Under which numbers the business is registered, or `hasNoGstin`. */
export function CompanyDetailsCard({ record, clarificationFields }: CompanyDetailsCardProps) {
  const { t } = useTranslation();
  const { values } = useFormContext<{ hasNoGstin?: boolean }>();
  // Comes from the record, not from the form's values. An `LLP` sees the LLPIN label, though the
  // value still goes under `cin`.
  const type = record?.business?.type?.value;
  // With `clarificationFields` given, `isAsked` is passed over: a comment on `cin` brings the
  // input up even for a type that isn't normally asked, and without a comment
  // `ActivationFormField` draws nothing.
  return (
    <ActivationCard
      title={t('activation.companyDetails')}
      eventTitle="Company Details Card"
      tab="bankAndCompanyDetails"
      clarificationFields={clarificationFields}
    >
      {(clarificationFields || isAsked('cin', type)) && (
        <ActivationFormField name="cin" eventName="CIN">
          {(field) => (
            <TextField
              {...field}
              label={type === 'LLP' ? t('activation.llpinLabel') : t('activation.cinLabel')}
              autoCapitalize="none"
              edit={editCin}
            />
          )}
        </ActivationFormField>
      )}
      {!values.hasNoGstin && (
        <ActivationFormField name="gstin" eventName="GSTIN">
          {(field) => (
            <TextField
              {...field}
              label={t('activation.gstLabel')}
              autoCapitalize="none"
              edit={removeSeparators}
            />
          )}
        </ActivationFormField>
      )}
      {!clarificationFields && (
        <CheckField
          name="hasNoGstin"
          size="large"
          title={t('activation.gstinCheckboxLabel')}
          onChange={() => {
            // The tick makes the GSTIN input come or go. The animation is set up for that one
            // change of layout, hence at each click.
            trackOnForm('GSTIN Checkbox', 'Clicked');
            LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          }}
        />
      )}
    </ActivationCard>
  );
}
