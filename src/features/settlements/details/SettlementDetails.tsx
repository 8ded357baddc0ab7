/*
 * Shows one settlement with its summary, breakup, timeline, info and transactions, or a notice
 * when it can't be loaded. Two sources feed it: the summary reads what the Apollo cache holds,
 * while the rest waits for a fresh answer from the server, with placeholders until each source is
 * ready. Loading, failing and going back are reported to analytics from here.
 */
import { useFragment, useQuery } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { getDetailsDisplayDateFormat } from '#/core/formats/dates';
import { KNOWN_SETTLEMENT, SETTLEMENT_BY_ID_QUERY } from '#/features/settlements/documents';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { DetailsViewContainerV2 } from '#/shared/components/detailsView/DetailsViewContainerV2';
import type { Settlement, SettlementBreakupComponent } from './breakup';
import { EmptyList } from './EmptyList';
import { SettlementBreakupCard, SettlementBreakupCardShimmer } from './SettlementBreakupCard';
import { SettlementFAQs } from './SettlementFAQs';
import { SettlementInfo, SettlementInfoShimmer } from './SettlementInfo';
import { SettlementSummaryCard, SettlementSummaryCardShimmer } from './SettlementSummaryCard';
import { SettlementTimeline, SettlementTimelineShimmer } from './SettlementTimeline';
import { TransactionsCard } from './TransactionsCard';
import { trackDetails } from './trackDetails';

/**
 * Subtracted with the top inset from the window's height, to give the failure notice a space in
 * whose middle it can stand: a height of 800 with an inset of 50 leaves 680.
 */
const HEADER_HEIGHT = 70;

/** The key resets the screen when another settlement is opened in it. */
export function SettlementDetails() {
  const { id } = useAppRoute<'SettlementDetails'>().params;
  return <SettlementScreen key={id} id={id} />;
}

function SettlementScreen({ id }: { id: string }) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const windowHeight = useWindowDimensions().height;
  const { trackSuccessEvent } = useSelfServeEvents(AppScreenNames.SETTLEMENT_DETAILS);
  // Skips reading the cache, so an outdated breakup isn't shown before the answer; the summary
  // takes the cached part through useFragment instead.
  const { data, error } = useQuery(SETTLEMENT_BY_ID_QUERY, {
    variables: { id },
    fetchPolicy: 'network-only',
  });
  const settlement = data?.settlementById;
  // An answer without the settlement counts as a failure too. While the first request runs, both
  // data and error are undefined, which gives false and leaves the placeholders up.
  const hasFailed = Boolean(error || (data && !settlement));
  // Reads the cache by type and id and follows its changes. The row is complete once the cache has
  // every field of the fragment, so the summary can appear before the query has answered.
  const row = useFragment({
    fragment: KNOWN_SETTLEMENT,
    from: { __typename: 'Settlement', id },
  });

  // An effect event sees the latest id and trackSuccessEvent without being a dependency, so the
  // effect that calls it runs on a change of settlement and not on each render.
  const trackView = useEffectEvent(({ status, createdAt, amount, breakUp }: Settlement) => {
    // A kind that the breakup lacks, or a missing breakup, gives undefined and not 0.
    const getCount = (name: SettlementBreakupComponent) =>
      breakUp?.find(({ component }) => component === name)?.count;
    AnalyticsTracker.track({
      objectName: 'Settlement Details Page',
      actionName: 'Viewed',
      screen: AppScreenNames.SETTLEMENT_DETAILS,
      properties: {
        settlementId: id,
        status,
        createdOn: createdAt ? getDetailsDisplayDateFormat(createdAt) : undefined,
        settlementAmount: amount,
        numberOfTransfers: getCount('TRANSFER'),
        numberOfDomesticPayments: getCount('PAYMENT_DOMESTIC'),
        numberOfInternationalPayments: getCount('PAYMENT_INTERNATIONAL'),
      },
    });
    trackDetails('Settlements Details Screen', 'Viewed', { settlementId: id });
    trackSuccessEvent('Settlement Details Fetched');
  });
  useEffect(() => {
    if (settlement) trackView(settlement);
  }, [settlement]);
  // Depends on the boolean, so a new error object during the same failure doesn't report it again.
  useEffect(() => {
    if (hasFailed) trackDetails('Settlements Details Screen Error', 'Displayed');
  }, [hasFailed]);

  const handleBackClick = () => {
    AnalyticsTracker.track({
      objectName: 'Back',
      actionName: 'Clicked',
      screen: AppScreenNames.SETTLEMENT_DETAILS,
    });
    goBack();
  };
  // Active only while this screen has focus: it can stay mounted under a screen opened from it,
  // and would otherwise answer that screen's back press too. Returning true marks the press as
  // handled, as goBack has already run.
  useBackPress(() => {
    handleBackClick();
    return true;
  }, useIsFocused());

  if (hasFailed) {
    return (
      <DetailsViewContainer
        title={t('settlementsDetailView.settlementAmount')}
        onBackClick={handleBackClick}
      >
        <View style={{ height: windowHeight - HEADER_HEIGHT - top }}>
          <EmptyList
            title={t('settlements.noSettlementsFoundTitle')}
            subTitle={t('settlements.genericErrorSubTitle')}
          />
        </View>
      </DetailsViewContainer>
    );
  }
  return (
    <>
      <DetailsViewContainerV2
        title={t('settlementsDetailView.settlmentDetails')}
        onBackClick={handleBackClick}
      >
        {row.complete ? (
          <SettlementSummaryCard settlement={row.data} />
        ) : (
          <SettlementSummaryCardShimmer />
        )}
        {settlement ? (
          <>
            <SettlementBreakupCard settlement={settlement} />
            <SettlementTimeline settlement={settlement} />
            <SettlementInfo settlement={settlement} />
            <TransactionsCard
              settlementId={id}
              title={t('settlements.grossSettlements')}
              type="Gross Settlements"
              sources={['PAYMENT', 'REVERSAL']}
            />
            <TransactionsCard
              settlementId={id}
              title={t('settlements.deductions')}
              type="Deductions"
              sources={['REFUND', 'TRANSFER', 'ADJUSTMENT']}
            />
            <SettlementFAQs />
          </>
        ) : (
          <>
            <SettlementBreakupCardShimmer />
            <SettlementTimelineShimmer />
            <SettlementInfoShimmer />
          </>
        )}
      </DetailsViewContainerV2>
      <HelpWidget screen={AppScreenNames.SETTLEMENT_DETAILS} />
    </>
  );
}
