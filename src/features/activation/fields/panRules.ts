/*
 * Builds the yup rules for the PAN card's fields. The business type decides whether the company's
 * PAN and name are checked, while the promoter's details and the billing label are checked for
 * every type.
 */
import { string } from 'yup';
import { isAsked } from '#/features/activation/record/activationTabs';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';
import { createNameRule } from './nameRules';

const PAN_LENGTH = 10;
const LONGEST_BILLING_LABEL = 255;

/** The fourth letter says whose PAN it is. */
const PERSONS_PAN = /^[a-z]{3}p[a-z]\d{4}[a-z]$/i;
/**
 * ABCCD1234E passes here because its fourth letter is C. ABCPD1234E has a P there and matches only
 * the pattern for persons.
 */
const COMPANYS_PAN = /^[a-z]{3}[abcfghjlt][a-z]\d{4}[a-z]$/i;

/**
 * An empty text fails too, having length 0 instead of 10. Either case of letter is accepted by the
 * two patterns above.
 */
export function createPanRule(t: Translate, pattern: RegExp) {
  return string()
    .trim()
    .length(PAN_LENGTH, t('businessDetailsValidationSchema.panMinCharacters'))
    .matches(pattern, t('businessDetailsValidationSchema.invalidPanCard'));
}

/** For the fields of the `PanDetailsCard`. */
export function createPanRules(t: Translate, type: MerchantBusinessTypeEnum | null | undefined) {
  return {
    companyPan: isAsked('companyPan', type) ? createPanRule(t, COMPANYS_PAN) : string(),
    businessName: isAsked('businessName', type)
      ? createNameRule(t, t('businessDetailsValidationSchema.businessNameFormat'))
      : string(),
    promoterPan: createPanRule(t, PERSONS_PAN),
    promoterPanName: createNameRule(t, t('businessDetailsValidationSchema.promoterPanNameFormat')),
    billingLabel: string()
      .trim()
      .required(t('activation.required'))
      .max(LONGEST_BILLING_LABEL, t('businessOverviewSchema.billingLabelMaxLengthAllowed')),
  };
}
