import { string } from 'yup';
import { isAsked } from '#/features/activation/record/activationTabs';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';

const CIN_LENGTH = 21;
const CIN = /^[lu]\d{5}[a-z]{2}\d{4}[a-z]{3}\d{6}$/i;
/** An LLPIN, or for some partnerships a CIN. */
const LLPIN = /^([a-z]{3}-\d{4}|f\w{3}-\d{4}|[lu]\d{5}[a-z]{2}\d{4}[a-z]{3}\d{6})$/i;
export const GSTIN = /^\d{2}[a-z]{5}\d{4}[a-z][a-z\d]z[a-z\d]$/i;

/** A field's `edit` for a CIN or LLPIN, which may be copied in groups. An LLPIN keeps its hyphen. */
export const editCin = (_current: string, typed: string) => typed.replace(/\s/g, '');

function createCinRule(t: Translate, type: MerchantBusinessTypeEnum | null | undefined) {
  if (!isAsked('cin', type)) return string();
  if (type === 'LLP') {
    return string()
      .trim()
      .required(t('bankDetailsSchema.llpinRequired'))
      .matches(LLPIN, t('bankDetailsSchema.llpinFormat'));
  }
  return string()
    .trim()
    .required(t('bankDetailsSchema.cinRequired'))
    .length(CIN_LENGTH, t('bankDetailsSchema.cinLength'))
    .matches(CIN, t('bankDetailsSchema.cinFormat'));
}

/** For the fields of the `CompanyDetailsCard`. */
export function createCompanyRules(
  t: Translate,
  type: MerchantBusinessTypeEnum | null | undefined,
) {
  return {
    cin: createCinRule(t, type),
    gstin: isAsked('gstin', type)
      ? string()
          .trim()
          .required(t('bankDetailsSchema.gstinRequired'))
          .matches(GSTIN, t('bankDetailsSchema.gstinLength'))
      : string(),
  };
}
