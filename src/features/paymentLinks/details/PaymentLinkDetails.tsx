/*
 * Shows one payment link: loaded with its actions, as a shimmer while its state is open, or as an
 * error with a retry. The query asks the server, while a fragment from the cache lends the amount
 * and status that a list has already brought. A cancel runs through useWork, and however it ends,
 * the link and the lists are read again; until that answer comes the old link is hidden. Finished
 * reads are reported to analytics.
 */
import { NetworkStatus } from '@apollo/client';
import { useApolloClient, useFragment, useQuery } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { PAYMENT_LINK_BY_ID, PaymentLinkRow } from '#/features/paymentLinks/documents';
import { transformPaymentLinkStatusByVersion } from '#/features/paymentLinks/invoiceTerms';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { Info } from '#/quarl/icons/Info';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { DetailsViewShimmer } from '#/shared/components/detailsView/DetailsViewShimmer';
import { Error as ErrorView } from '#/shared/components/placeholders/Error';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { useWork } from '#/shared/requests/useWork';
import { cancelLink } from './cancelLink';
import { LoadedPaymentLink } from './LoadedPaymentLink';
import { describeResult, trackLinkDetails } from './trackLinkDetails';

/** The key resets the screen when another link is opened in it. */
export function PaymentLinkDetails() {
  const { params } = useAppRoute<'PaymentLinkDetails'>();
  return <PaymentLinkScreen key={params.id} id={params.id} />;
}

function PaymentLinkScreen({ id }: { id: string }) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { show } = useSnackbar();
  const { isPLV2Compat } = usePaymentLinkFlags();
  const fetchPaymentDetails = useFeatureGate('payments.details');
  const client = useApolloClient();
  const { data, error, loading, networkStatus, refetch } = useQuery(PAYMENT_LINK_BY_ID, {
    variables: { id, fetchPaymentDetails },
    // Since the last visit customers may have paid.
    fetchPolicy: 'network-only',
  });
  // After a failed reload `data` still holds the old link.
  const link = error ? undefined : data?.paymentLinkById;
  // Complete when the cache has all fields of the row, as after a visit to the list. A link opened
  // without one has no known amount, and the header shows as loading too.
  const row = useFragment({ fragment: PaymentLinkRow, from: { __typename: 'PaymentLink', id } });
  const known = row.complete ? row.data : undefined;

  // A failure shows as `error`.
  const reload = () => refetch().catch(() => {});

  const cancellation = useWork(() => cancelLink(client, id), {
    subject: () => t('paymentLinkDetailsView.cancelLinkButtonText'),
    onEnd(outcome) {
      // Nothing may show the link as it was, also after a refusal: a colleague may have cancelled it.
      client.cache.evict({ id: 'ROOT_QUERY', fieldName: 'paymentLinkById' });
      // The lists are read again as well, so that going back shows the new status. This comes
      // before the check for a link, which matters for the event alone.
      reloadQueries(client, ['paymentLinkById', 'paymentLinks']);
      if (!link) return;
      trackLinkDetails('Cancel Link', 'Request', {
        ...describeResult(link, outcome.end === 'DONE' ? 'success' : 'failure'),
        failureReason: outcome.end === 'DONE' ? undefined : outcome.message,
      });
    },
    onFailure({ end, message }) {
      // With an unknown end the link may well be cancelled, so saying that the cancel failed could
      // be false.
      const title =
        end === 'UNKNOWN' ? message : t('paymentLinkDetailsView.cancelPaymentLinkFailure');
      show({ variant: 'negative', icon: Info, title });
    },
  });

  // Reads the link and error of the latest render without making them dependencies of the effect;
  // otherwise a changed link object would send another event.
  const trackAnswer = useEffectEvent(() => {
    const properties = link && {
      ...describeResult(link, 'success'),
      shareLinkButton: link.status === 'CREATED' || link.status === 'PARTIALLY_PAID',
      cancelLinkButton: link.status === 'CREATED',
    };
    const failure = { paymentLinkId: id, status: 'failure', failureReason: error?.message };
    trackLinkDetails('Payment Link Detailed View', 'Fetched', properties ?? failure);
  });
  // Sends an event when `loading` turns false: after the first read, and again after a reload or
  // retry.
  useEffect(() => {
    if (!loading) trackAnswer();
  }, [loading]);

  const handleBack = () => {
    trackLinkDetails('Back', 'Clicked');
    goBack();
  };
  // The device's back press takes the same path as the button, event included, and is tied to this
  // screen having the focus.
  useBackPress(() => {
    handleBack();
    return true;
  }, useIsFocused());

  // Only what a cancel or a failure has put in doubt is hidden until the answer comes.
  const isInDoubt = cancellation.isUnderWay || networkStatus === NetworkStatus.refetch;
  // A first load waits because there is no link. A background read with a link at hand doesn't,
  // but a refetch does, since `data` still holds the link from before the cancel.
  const isWaiting = isInDoubt || (loading && !link);

  if (link && !isWaiting) {
    return <LoadedPaymentLink link={link} onCancel={() => cancellation.start()} />;
  }
  // The cached amount stays in the header during the wait and beside an error. The status goes
  // once the read has failed, as it may be outdated by then.
  return (
    <DetailsViewContainer
      title={t('paymentLinkDetailsView.linkAmount')}
      amount={known?.amount.generated}
      status={
        known && isWaiting
          ? transformPaymentLinkStatusByVersion({ isPLV2Compat, status: known.status })
          : undefined
      }
      loading={isWaiting && !known}
      onBackClick={handleBack}
    >
      {isWaiting ? (
        <DetailsViewShimmer />
      ) : (
        <ErrorView description={t('detailsView.errorSubHeading')} onRetry={reload} />
      )}
    </DetailsViewContainer>
  );
}
