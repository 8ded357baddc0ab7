import { readFields } from '#/features/activation/record/activationFields';
import {
  getAccountOwner,
  isBusinessAddressDetailsComplete,
  isBusinessOverViewComplete,
  isCheckFailed,
} from '#/features/activation/record/activationRecord';
import { isAsked } from '#/features/activation/record/activationTabs';
import { isNewlyActivated } from '#/features/onboarding/isNewlyActivated';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantVerificationStatusEnum } from '#/graphql/generated/enums';

/** What every page is given. */
export type OnboardingPageProps = {
  record: NonNullable<ActivationData>;
  /** All pages are there from the start. */
  isShown: boolean;
  /** Shows the next page, unless the merchant has left this one meanwhile. */
  handleContinue: () => void;
};

/** The pages in their order. */
export const OnboardingPagesEnum = {
  /** Until it is known where the merchant goes on. */
  PLACE_HOLDER: 0,
  BUSINESS_OVERVIEW: 1,
  BUSINESS_ADDRESS_DETAILS: 2,
  PAN_DETAILS: 3,
  BANK_ACCOUNT_DETAILS: 4,
  PAYMENT_HANDLE_DETAILS: 5,
} as const;

export type OnboardingPage = (typeof OnboardingPagesEnum)[keyof typeof OnboardingPagesEnum];

const isAccepted = (status: MerchantVerificationStatusEnum | null | undefined) =>
  Boolean(status) && !isCheckFailed(status);

/** The PANs of the owner and the business as one text, to tell whether they are still the same. */
export const joinPans = (pans: { promoterPan: string; companyPan: string }) =>
  [pans.promoterPan, pans.companyPan].map((pan) => pan.trim().toUpperCase()).join(' ');

/**
 * A PAN that is still being checked holds nobody up. The bank account will need the name that goes
 * with it. The name of a former PAN stays in the record until then, so the device keeps as
 * `unnamedPans` which ones wait for theirs.
 */
export function isPanDetailsComplete(record: ActivationData, unnamedPans?: string) {
  return (
    getAccountOwner(record) !== '' &&
    joinPans(readFields(record, ['promoterPan', 'companyPan'])) !== unnamedPans &&
    isAccepted(record?.stakeholder?.panVerificationStatus) &&
    (!isAsked('companyPan', record?.business?.type?.value) ||
      isAccepted(record?.document?.businessPan?.verificationStatus))
  );
}

export function isBankAccountDetailsComplete(record: ActivationData) {
  return record?.bank?.verificationStatus === 'VERIFIED';
}

const { PLACE_HOLDER, PAYMENT_HANDLE_DETAILS } = OnboardingPagesEnum;

/** Whether the record holds all that a page asks for. */
const IS_FILLED: Record<
  Exclude<OnboardingPage, typeof PLACE_HOLDER | typeof PAYMENT_HANDLE_DETAILS>,
  (record: ActivationData, unnamedPans?: string) => boolean
> = {
  [OnboardingPagesEnum.BUSINESS_OVERVIEW]: isBusinessOverViewComplete,
  [OnboardingPagesEnum.BUSINESS_ADDRESS_DETAILS]: isBusinessAddressDetailsComplete,
  [OnboardingPagesEnum.PAN_DETAILS]: isPanDetailsComplete,
  [OnboardingPagesEnum.BANK_ACCOUNT_DETAILS]: isBankAccountDetailsComplete,
};

/** Where a merchant goes on that comes back: at the first page that lacks something. */
export function findStartPage(record: ActivationData, unnamedPans?: string): OnboardingPage {
  // Numbers as keys stand in their order, which is that of the pages.
  const unfilled = Object.entries(IS_FILLED).find(([, isFilled]) => !isFilled(record, unnamedPans));
  if (unfilled) return Number(unfilled[0]) as OnboardingPage;
  // The others have no link yet. The page of their account leads them to the end.
  return isNewlyActivated(record?.activation?.status)
    ? PAYMENT_HANDLE_DETAILS
    : OnboardingPagesEnum.BANK_ACCOUNT_DETAILS;
}
