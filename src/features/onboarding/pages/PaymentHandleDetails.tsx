/*
 * Shows the merchant's payment handle, with ways to edit it, to preview it and to go on to the
 * success screen. The outer component draws nothing until the record's status counts as newly
 * activated, and it mounts the inner one afresh whenever the page is shown or hidden. The inner
 * one queries the handle, marks it as introduced, and passes it to the editor, whose open state it
 * holds.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { isNewlyActivated } from '#/features/onboarding/isNewlyActivated';
import type { OnboardingPageProps } from '#/features/onboarding/pager/onboardingPages';
import { findHandle } from '#/features/products/handle/currentAddress';
import { PaymentHandleElevatedView } from '#/features/products/handle/PaymentHandleElevatedView';
import { removePaymentHandleSlugPrefix } from '#/features/products/handle/paymentHandle';
import { markIntroduced } from '#/features/products/handle/sharing/introduction';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import { LinkButton } from '#/quarl/LinkButton';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { Error } from '#/shared/components/placeholders/Error';
import { Spinner } from '#/shared/components/placeholders/Spinner';
import { FormSection } from '#/shared/forms/FormSection';
import { testId } from '#/shared/theme/testIds';
import { PaymentHandleEdit } from './PaymentHandleEdit';

/** The last page: it shows the link through which the merchant can be paid from now on. */
export function PaymentHandleDetails({ record, isShown }: OnboardingPageProps) {
  // The key repeats the query when the page is shown, as the page before may have created the
  // handle.
  return isNewlyActivated(record.activation?.status) && <PaymentHandle key={String(isShown)} />;
}

/**
 * Without a handle this is a spinner or an error with a retry; with one it is the page. A remount
 * through the key also sets the state below back, so an open editor is closed when the page is
 * shown or hidden.
 */
function PaymentHandle() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const [isEditing, setIsEditing] = useState(false);
  // The policy draws a cached handle at once and still asks the server. A policy content with the
  // cache would make the remount pointless, as no new request would follow.
  const { data, loading, refetch } = useQuery(MERCHANT_PAYMENT_HANDLE_QUERY, {
    fetchPolicy: 'cache-and-network',
  });
  const paymentHandleSlug = findHandle(data)?.paymentHandleSlug;
  const slug = removePaymentHandleSlugPrefix(paymentHandleSlug);

  // Waits for a slug, so a page that is still loading or has failed doesn't count as an
  // introduction. It runs again after a rename.
  useEffect(() => {
    if (slug) markIntroduced();
  }, [slug]);

  // The test is on the handle and not on loading, so a reload in the background doesn't replace a
  // page that is already drawn. The retry catches the rejection of refetch, which would otherwise
  // go unhandled.
  if (!paymentHandleSlug) {
    // An error stands on the page itself: the page loads early, so a snackbar would appear on
    // another one.
    return (
      <View flex={1} justifyContent="center">
        {loading ? (
          <Spinner />
        ) : (
          <Error description={t('error.subHeading')} onRetry={() => refetch().catch(() => {})} />
        )}
      </View>
    );
  }
  // The editor stays mounted while it is hidden, and that keeps its draft between two openings.
  // Continue has nothing to save, since the handle already exists, so it just navigates.
  return (
    <View flex={1}>
      <ScrollView>
        <FormSection
          title={t('paymentHandleOnboarding.paymentHandleDetailsTitle')}
          description={t('paymentHandleOnboarding.paymentHandleDetailsTitleDescription')}
        >
          <PaymentHandleElevatedView
            value={slug}
            buttonText={t('paymentHandleOnboarding.editButtonText')}
            onClickButton={() => setIsEditing(true)}
            testID={testId('ph-text-input')}
          />
          <View alignItems="center">
            <LinkButton
              icon={ArrowRightIcon}
              onClick={() =>
                navigate(RouteNames.PAYMENT_HANDLE_PREVIEW, {
                  paymentHandleSlug,
                  screen: 'ONBOARDING',
                })
              }
            >
              {t('paymentHandleOnboarding.paymentHandlePreviewText')}
            </LinkButton>
          </View>
        </FormSection>
      </ScrollView>
      <ScreenFooter>
        <Button size="large" block onClick={() => navigate(RouteNames.ONBOARDING_SUCCESS)}>
          {t('activation.continue')}
        </Button>
      </ScreenFooter>
      <PaymentHandleEdit
        // With another name the editor begins anew.
        key={slug}
        visible={isEditing}
        paymentHandle={slug}
        onClose={() => setIsEditing(false)}
      />
    </View>
  );
}
