/*
 * Shows the onboarding as a stack of pages, all mounted at once, with one number in state that
 * says which is in view. That number starts at the placeholder and is set from the record as soon
 * as there is one. From then on only the merchant moves it: back through the header or a back
 * press, ahead when a page calls `handleContinue`. Each page gets the same record, and its
 * distance from the current number tells `PagerPage` whether to show it.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import { useActivation } from '#/features/activation/record/useActivation';
import { useFaqPage } from '#/features/activation/useFaqPage';
import { BankAccountDetails } from '#/features/onboarding/pages/BankAccountDetails';
import { BusinessAddressDetails } from '#/features/onboarding/pages/BusinessAddressDetails';
import { BusinessOverview } from '#/features/onboarding/pages/BusinessOverview';
import { PanDetails } from '#/features/onboarding/pages/PanDetails';
import { PaymentHandleDetails } from '#/features/onboarding/pages/PaymentHandleDetails';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useIsInFront } from '#/routes/useIsInFront';
import { HeaderBar } from '#/shared/components/headers/HeaderBar';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { Error } from '#/shared/components/placeholders/Error';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { testId } from '#/shared/theme/testIds';
import {
  findStartPage,
  type OnboardingPage,
  type OnboardingPageProps,
  OnboardingPagesEnum,
} from './onboardingPages';
import { PagerPage } from './PagerPage';

const { PLACE_HOLDER, BUSINESS_OVERVIEW, PAYMENT_HANDLE_DETAILS } = OnboardingPagesEnum;

/**
 * The placeholder has no entry, so no page is on show while the number is 0. Distances are counted
 * from the page numbers, not from the positions in this list.
 */
const PAGES: [OnboardingPage, ComponentType<OnboardingPageProps>][] = [
  [OnboardingPagesEnum.BUSINESS_OVERVIEW, BusinessOverview],
  [OnboardingPagesEnum.BUSINESS_ADDRESS_DETAILS, BusinessAddressDetails],
  [OnboardingPagesEnum.PAN_DETAILS, PanDetails],
  [OnboardingPagesEnum.BANK_ACCOUNT_DETAILS, BankAccountDetails],
  [OnboardingPagesEnum.PAYMENT_HANDLE_DETAILS, PaymentHandleDetails],
];

function ProgressBar({ page }: { page: number }) {
  // The extra one keeps the bar short of its end on the last page: page 5 gives 5 / 6, or 83, and
  // page 3 gives 50. The placeholder gives 0.
  const share = page / (PAYMENT_HANDLE_DETAILS + 1);
  return (
    <View
      accessibilityRole="progressbar"
      aria-label="Progress"
      aria-valuenow={Math.round(share * 100)}
      height={0.5}
      backgroundColor="background.600"
    >
      <View flex={1} width={`${share * 100}%`} backgroundColor="highlight.700" />
    </View>
  );
}

/** Leads a new merchant page by page to its first payment. Each page is saved on the way. */
export function OnboardingStack() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const isInFront = useIsInFront();
  const openFaqPage = useFaqPage(AppScreenNames.ONBOARDING);
  const { activationData: record, error, reload } = useActivation();

  const [currentPage, setCurrentPage] = useState<number>(PLACE_HOLDER);
  // Handed to `findStartPage`, which keeps the merchant at the PAN page while this text equals the
  // joined PANs of the record.
  const [unnamedPans] = useStorageString('UNNAMED_PANS');
  // Only once: what a page saves changes the record, too.
  if (record && currentPage === PLACE_HOLDER) setCurrentPage(findStartPage(record, unnamedPans));

  const isTurnedAway = getDedupeStatus(record?.activation?.dedupe) === 'blocked';
  // As an effect event it can use the latest `navigate` without being a dependency, so the effect
  // below runs when the merchant's standing changes and not whenever `navigate` does.
  const turnAway = useEffectEvent(() => navigate(RouteNames.ACCOUNT_NOT_ACTIVATED));
  useEffect(() => {
    if (isTurnedAway) turnAway();
  }, [isTurnedAway]);

  const hasPageBefore = currentPage > BUSINESS_OVERVIEW;
  // Working from the latest number makes quick presses add up, and the lower bound stops them at
  // the overview: two presses on page 2 give 1 and 1 again, never the placeholder.
  const goBack = () => setCurrentPage((page) => Math.max(BUSINESS_OVERVIEW, page - 1));
  // Takes back presses only while this screen is in front and there is a page to go back to. On
  // the overview the condition is false, just as the header gets no `onBack`.
  useBackPress(() => {
    goBack();
    return true;
  }, isInFront && hasPageBefore);

  /** The merchant may have gone back while the page was saved. */
  const goAheadFrom = (left: OnboardingPage) =>
    setCurrentPage((page) => (page === left && left < PAYMENT_HANDLE_DETAILS ? page + 1 : page));

  // The record is looked at before the error. Once there is one, a later error does not replace
  // the pages, which would unmount them and lose what was typed.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <HeaderBar
        title={null}
        hasLine={false}
        onBack={hasPageBefore ? goBack : undefined}
        backTestID={testId('back-button')}
        right={
          <Button variant="tertiary" size="medium" onClick={() => openFaqPage()}>
            {t('activation.faq')}
          </Button>
        }
      />
      <ProgressBar page={currentPage} />
      {record ? (
        PAGES.map(([page, Page]) => (
          <PagerPage key={page} distance={page - currentPage}>
            <Page
              record={record}
              isShown={page === currentPage}
              handleContinue={() => goAheadFrom(page)}
            />
          </PagerPage>
        ))
      ) : (
        <View flex={1} justifyContent="center">
          {error ? <Error description={t('error.subHeading')} onRetry={reload} /> : <Spinner />}
        </View>
      )}
    </SafeAreaView>
  );
}
