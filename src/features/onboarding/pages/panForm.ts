import { object, string } from 'yup';
import { createPanRule } from '#/features/activation/fields/panRules';
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import { isAsked } from '#/features/activation/record/activationTabs';
import { isPanDetailsComplete } from '#/features/onboarding/pager/onboardingPages';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';

const PAN = /^[a-z]{5}\d{4}[a-z]$/i;

/** After this many failed checks, merchants type the name on their PAN themselves. */
const PATIENCE = 5;

type Attempts = {
  promoterPanVerificationAttemptCount?: number | null;
  companyPanVerificationAttemptCount?: number | null;
};

export const PAN_FIELDS = ['promoterPan', 'promoterPanName', 'companyPan', 'businessName'] as const;
export type PanField = (typeof PAN_FIELDS)[number];
export type PanNames = { promoterPanName: string; businessName?: string };

/** The fields that the merchant fills in, in their order. */
export function getPanFields(
  type: MerchantBusinessTypeEnum | null | undefined,
  attempts: Attempts | null | undefined,
) {
  const isNameAsked = (count: number | null | undefined) => (count ?? 0) >= PATIENCE;
  const hasBusinessPan = isAsked('companyPan', type);
  const shown = {
    promoterPan: true,
    promoterPanName: isNameAsked(attempts?.promoterPanVerificationAttemptCount),
    companyPan: hasBusinessPan,
    businessName: hasBusinessPan && isNameAsked(attempts?.companyPanVerificationAttemptCount),
  };
  return PAN_FIELDS.filter((field) => shown[field]);
}

/** Whether the merchant types the name to each PAN. */
export function hasAllNames(fields: PanField[]) {
  return (
    fields.includes('promoterPanName') &&
    fields.includes('companyPan') === fields.includes('businessName')
  );
}

export function createPanPageRules(t: Translate, fields: PanField[]) {
  const pan = createPanRule(t, PAN);
  const name = string().trim().required(t('activation.required'));
  const rules = { promoterPan: pan, promoterPanName: name, companyPan: pan, businessName: name };
  return object(rules).pick(fields);
}

/** The names that the tax office has for the merchant's PANs; none while one is missing. */
export function getSuggestedNames(merchant: ActivationData): PanNames | undefined {
  const { business, stakeholder } = merchant ?? {};
  const promoterPanName = stakeholder?.name?.suggestedValue;
  const businessName = business?.name?.suggestedValue;
  if (!promoterPanName) return undefined;
  if (!isAsked('companyPan', business?.type?.value)) return { promoterPanName };
  return businessName ? { promoterPanName, businessName } : undefined;
}

type PanOutcome = 'blocked' | 'verified' | 'namesFound' | 'failed';

/**
 * The result of the PAN check. Names found by the tax office still have to be confirmed by the
 * merchant.
 */
export function getPanOutcome(merchant: ActivationData, areNamesGiven: boolean): PanOutcome {
  if (getDedupeStatus(merchant?.activation?.dedupe) === 'blocked') return 'blocked';
  if (areNamesGiven) return isPanDetailsComplete(merchant) ? 'verified' : 'failed';
  return getSuggestedNames(merchant) ? 'namesFound' : 'failed';
}
