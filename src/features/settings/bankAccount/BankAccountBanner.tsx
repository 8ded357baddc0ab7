/*
 * Turns a notice on the bank account into a banner with a translated title and message. A table
 * holds the look and the text keys for each notice; the component picks an entry, separates the
 * texts from the look, and fills the message with the masked account number and, for a review, the
 * time it should take.
 */
import { constructTranslatedSentence } from '#/core/formats/text';
import type { BankAccountFacts, Notice } from '#/features/account/bankAccount/chooseNotice';
import { maskAccountNumber } from '#/features/accountUpdates/bankAccount/maskAccountNumber';
import { useTranslation } from '#/i18n/i18n';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';

interface BankAccountBannerProps {
  notice: Notice;
  accountNumber: string | null | undefined;
  review: BankAccountFacts['review'];
}

/**
 * The common base of the two review banners and of `nc`, which overrides the variant with 'ERROR'
 * because its own value comes after the spread.
 */
const UNDER_REVIEW = {
  variant: 'WARNING',
  type: 'UNDER_REVIEW',
  testID: testId('bank-update-banner'),
} as const;

/**
 * The keys are the values of `Notice`, so a new notice needs an entry here. `title` is present in
 * each entry, if only as undefined, so that it can be destructured whichever entry is picked.
 */
const BANNERS = {
  completeKyc: {
    variant: 'ERROR',
    title: 'bankAndSettlements.completeKycTitle',
    message: 'bankAndSettlements.completeKycDescription',
  },
  fundHold: {
    variant: 'ERROR',
    type: 'NC',
    title: 'bankAndSettlements.fundHoldTitle',
    message: 'bankAndSettlements.fundHoldDescription',
  },
  settlementsOnHold: {
    variant: 'ERROR',
    type: 'NC',
    title: 'bankAndSettlements.settlementsOnHoldTitle',
    message: 'bankAndSettlements.settlementsOnHoldDescription',
  },
  nc: { ...UNDER_REVIEW, variant: 'ERROR', title: undefined, message: 'bankAccountUpdateV2.nc' },
  rejected: {
    variant: 'ERROR',
    type: 'REJECTED',
    title: 'bankAndSettlements.rejectedTitle',
    message: 'bankAccountUpdateV2.rejectedDescription',
  },
  verified: {
    variant: 'SUCCESS',
    type: 'VERIFIED',
    title: 'bankAndSettlements.verifiedTitle',
    message: 'bankAccountUpdateV2.verifiedDescription',
  },
  underReview: {
    ...UNDER_REVIEW,
    title: 'bankAccountUpdateV2.underReviewTitle',
    message: 'bankAccountUpdateV2.underReviewDescription',
  },
  underReviewDelayed: {
    ...UNDER_REVIEW,
    title: 'bankAccountUpdateV2.underReviewDelayedTitle',
    message: 'bankAccountUpdateV2.underReviewDelayedDescription',
  },
} as const;

export function BankAccountBanner(props: BankAccountBannerProps) {
  const { notice, accountNumber } = props;
  const { t } = useTranslation();
  // A review counts only for its own notice. With 'rejected' and a review marked as delayed,
  // `review` becomes undefined, the banner stays 'rejected' and its message gets the account
  // ending alone.
  const review = notice === 'underReview' ? props.review : undefined;
  const { title, message, ...look } = BANNERS[review?.isDelayed ? 'underReviewDelayed' : notice];
  const ending = maskAccountNumber(accountNumber);

  // The order of the values is part of the contract with the translations: a review message takes
  // the time first and the account ending second, the others just the ending.
  return (
    <SettingsItemCard.Banner
      {...look}
      title={title && t(title)}
      message={constructTranslatedSentence(t(message), review ? [review.eta, ending] : [ending])}
    />
  );
}
