/*
 * Words the notice that chooseNotice picked and gives it the action that fits. A reviewer's
 * question becomes a ClarificationNotice with an answer button, and the others become a Banner
 * whose look comes from a table and whose texts come from translation keys built from the notice's
 * name. Each action reports its click before it leads away.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { ClarificationNotice } from '#/features/account/ClarificationNotice';
import { maskAccountNumber } from '#/features/accountUpdates/bankAccount/maskAccountNumber';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Banner } from '#/shared/components/banners/Banner';
import { BANNER_BACKGROUNDS } from '#/shared/components/banners/bannerStatus';
import { useSupportPage } from '#/shared/components/useSupportPage';
import { testId } from '#/shared/theme/testIds';
import type { BankAccountFacts, Notice } from './chooseNotice';
import { useOpenActivation } from './useOpenActivation';

interface BankAccountNoticeProps {
  notice: Notice;
  accountNumber: string | null | undefined;
  review: BankAccountFacts['review'];
  /** How far the activation has come. */
  milestone: string | null | undefined;
}

/**
 * Holds an entry for each notice but 'nc', which returns before the lookup. `as const` keeps the
 * variants as literal types. A new notice needs an entry here and a Title and a Description among
 * the translations.
 */
const BANNERS = {
  completeKyc: { variant: 'ERROR' },
  fundHold: { variant: 'ERROR', type: 'NC' },
  settlementsOnHold: { variant: 'ERROR', type: 'NC' },
  underReview: {
    variant: 'WARNING',
    type: 'UNDER_REVIEW',
    testID: testId('bank-update-banner'),
  },
  rejected: { variant: 'ERROR', type: 'REJECTED' },
  verified: { variant: 'SUCCESS', type: 'VERIFIED' },
} as const;

/**
 * The three actions share the screen, version and tab, and differ only in the object name.
 */
function trackClick(objectName: string) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen: AppScreenNames.MY_ACCOUNT,
    properties: { version: 'v2', tab: 'Bank Account Details' },
  });
}

export function BankAccountNotice(props: BankAccountNoticeProps) {
  const { notice, accountNumber, milestone } = props;
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const openActivation = useOpenActivation(milestone);
  const mayActivate = useFeatureGate('activationForm');
  const openSupportPage = useSupportPage(AppScreenNames.HOME);

  const contactSupport = () => {
    trackClick('Banner Contact Support');
    openSupportPage();
  };

  const completeKyc = () => {
    trackClick('Banner Complete KYC');
    openActivation();
  };

  const answerQuestion = () => {
    trackClick('Submit Details Now');
    navigate(RouteNames.BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION);
  };

  // This return has to come after the hooks, which must run in the same order on each render, and
  // before the lookup in BANNERS, which has no 'nc'.
  if (notice === 'nc') {
    return (
      <View padding={1} backgroundColor={BANNER_BACKGROUNDS.ERROR}>
        <ClarificationNotice
          message={t('bankAccountUpdateV2.nc')}
          actionText={t('bankAccountUpdateV2.ncCTA')}
          onAnswer={answerQuestion}
          testID={testId('bank-account-details-complete-verification')}
        />
      </View>
    );
  }

  // A review can be under way while a more pressing notice is shown, so its progress only counts
  // for 'underReview'. With 'fundHold' it is dropped, and neither the delayed texts nor the
  // support button can slip in.
  const review = notice === 'underReview' ? props.review : undefined;
  // A delayed review reads the keys underReviewDelayedTitle and underReviewDelayedDescription, but
  // keeps the look of 'underReview'.
  const texts = review?.isDelayed ? 'underReviewDelayed' : notice;
  const ending = maskAccountNumber(accountNumber);
  const leadsToSupport = notice === 'settlementsOnHold' || review?.isOverdue;

  // A review passes two values to its description, the expected date and then the masked account
  // number; the others pass the number alone. The two buttons can't collide, since 'completeKyc'
  // has no review and isn't 'settlementsOnHold'. Without the activation gate, the KYC banner has
  // no button.
  return (
    <Banner
      {...BANNERS[notice]}
      title={t(`bankAccountUpdateV2.${texts}Title`)}
      description={constructTranslatedSentence(
        t(`bankAccountUpdateV2.${texts}Description`),
        review ? [review.eta, ending] : [ending],
      )}
      {...(notice === 'completeKyc' &&
        mayActivate && {
          ctaTitle: t('bankAccountUpdateV2.completeKycCta'),
          onClick: completeKyc,
        })}
      {...(leadsToSupport && {
        ctaTitle: t('bankAccountUpdateV2.contactSupportCta'),
        onClick: contactSupport,
      })}
    />
  );
}
