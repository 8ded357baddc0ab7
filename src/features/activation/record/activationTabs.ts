import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { type ActivationField, readStoredValue } from './activationFields';
import { isL1Completed } from './activationRecord';
import { getDocumentCards, isDocumentCardFilled } from './documentCards';

/** What each tab asks for. */
export const TAB_FIELDS = {
  contactDetails: ['contactName', 'contactEmail', 'contactNumber'],
  businessOverview: [
    'businessType',
    'businessCategory',
    'businessSubcategory',
    'businessModel',
    'businessWebsite',
    'contactName',
  ],
  businessDetails: [
    'businessName',
    'companyPan',
    'promoterPan',
    'promoterPanName',
    'billingLabel',
    'businessRegisteredAddress',
    'businessRegisteredState',
    'businessRegisteredCity',
    'businessRegisteredPin',
    'businessOperationAddress',
    'businessOperationState',
    'businessOperationCity',
    'businessOperationPin',
  ],
  bankAndCompanyDetails: ['beneficiaryName', 'bankAccountNumber', 'ifsc', 'cin', 'gstin'],
} as const satisfies Record<string, readonly ActivationField[]>;

/** Fields that a tab can be complete without. */
const OPTIONAL_FIELDS: { [Tab in keyof typeof TAB_FIELDS]?: readonly ActivationField[] } = {
  businessOverview: ['contactName'],
};

/** The tabs of the activation form in their order, by the names under which links open them. */
export const ACTIVATION_TABS = [
  'businessOverview',
  'businessDetails',
  'contactDetails',
  'bankAndCompanyDetails',
  'documentUpload',
] as const;

export type ActivationTab = (typeof ACTIVATION_TABS)[number];

/** The tabs that a merchant finds by now. */
export function getOfferedTabs(record: ActivationData | undefined, isSignupViaMobile: boolean) {
  return ACTIVATION_TABS.filter((tab) => {
    if (tab === 'contactDetails') return !isSignupViaMobile;
    const isForTakingPayments = tab === 'businessOverview' || tab === 'businessDetails';
    return isForTakingPayments || isL1Completed(record);
  });
}

/** For these fields an empty text is an answer: the business has no website or no GSTIN. */
const MAY_BE_EMPTY: readonly ActivationField[] = ['businessWebsite', 'gstin'];

/** Fields that these types of business don't have. */
const NOT_ASKED: { [Type in MerchantBusinessTypeEnum]?: readonly ActivationField[] } = {
  UNREGISTERED: ['businessName', 'companyPan', 'gstin'],
  PROPRIETORSHIP: ['companyPan'],
};
const COMPANIES: readonly MerchantBusinessTypeEnum[] = ['LLP', 'PRIVATE', 'PUBLIC'];

/** Whether the forms ask businesses of a type for a field. */
export function isAsked(field: ActivationField, type: MerchantBusinessTypeEnum | null | undefined) {
  if (field === 'cin') return COMPANIES.some((company) => company === type);
  return !type || !NOT_ASKED[type]?.includes(field);
}

/** Whether the merchant's record holds all that a tab asks for. */
export function isTabFilled(record: ActivationData | undefined, tab: ActivationTab) {
  if (tab === 'documentUpload') {
    return getDocumentCards(record).every((card) => isDocumentCardFilled(record, card));
  }
  const type = record?.business?.type?.value;
  return TAB_FIELDS[tab].every((field) => {
    if (OPTIONAL_FIELDS[tab]?.includes(field) || !isAsked(field, type)) return true;
    const value = readStoredValue(record, field);
    return Boolean(value) || (value === '' && MAY_BE_EMPTY.includes(field));
  });
}
