/*
 * Draws the holder's name field with a hint chosen by type of business. It finds its value through
 * the name beneficiaryName, which must match the key in the form's initial values and rules.
 */
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { TextField } from '#/shared/forms/TextField';
import { testId } from '#/shared/theme/testIds';

/**
 * Both are translation keys, translated only when the hint is drawn.
 */
const COMPANYS_PAN = 'activation.beneficiaryNameMatchWithCompanyPanHelpText';
const SIGNATORYS_PAN = 'activation.beneficiaryNameMatchWithSignatoryPanHelpText';

/** Says on which PAN the account holder's name has to stand, by type of business. */
const HELP_TEXTS: Partial<Record<MerchantBusinessTypeEnum, TextKey>> = {
  UNREGISTERED: 'activation.panName',
  PARTNERSHIP: COMPANYS_PAN,
  PROPRIETORSHIP: COMPANYS_PAN,
  PRIVATE: COMPANYS_PAN,
  PUBLIC: COMPANYS_PAN,
  LLP: COMPANYS_PAN,
  HUF: COMPANYS_PAN,
  NGO: SIGNATORYS_PAN,
  SOCIETY: SIGNATORYS_PAN,
  TRUST: SIGNATORYS_PAN,
};

type BeneficiaryNameFieldProps = {
  businessType: MerchantBusinessTypeEnum | null | undefined;
  onFocus: () => void;
  onBlur: () => void;
};

export function BeneficiaryNameField({ businessType, ...events }: BeneficiaryNameFieldProps) {
  const { t } = useTranslation();
  // No hint shows while the type is unknown or when the map has no entry for it. PROPRIETORSHIP,
  // for one, gets the text about the company's PAN, and TRUST the one about the signatory's.
  const helpText = businessType ? HELP_TEXTS[businessType] : undefined;
  return (
    <TextField
      {...events}
      name="beneficiaryName"
      label={t('bankAccountUpdate.beneficiaryName')}
      autoCapitalize="none"
      helpText={helpText && t(helpText)}
      testID={testId('beneficiary-name-text-input')}
    />
  );
}
