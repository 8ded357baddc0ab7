/*
 * Shows the introduction until it has been seen, and from then on the paged settlements under
 * their filters, with cards on top if the remote flag is on. `usePagedList` holds the rows,
 * filters and error; the same object feeds PagedList, the filter header and the outcome report, so
 * they agree. Pressing a row opens its settlement, while the cards can scroll to the rows through
 * a ref. Pulling down reloads both the rows and the settlement cycle.
 */
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { getSettlementsDisplayDateFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useStorageString } from '#/core/store/storageHooks';
import { SETTLEMENTS_QUERY } from '#/features/settlements/documents';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { useTranslation } from '#/i18n/i18n';
import { Divider } from '#/quarl/Divider';
import { View } from '#/quarl/old/View';
import { Error as ErrorView } from '#/shared/components/placeholders/Error';
import { NoMatchFound } from '#/shared/lists/NoMatchFound';
import { PagedList, type PagedListHandle, SPACE_BELOW } from '#/shared/lists/PagedList';
import { useFilterOutcome } from '#/shared/lists/useFilterOutcome';
import { usePagedList } from '#/shared/lists/usePagedList';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { testId } from '#/shared/theme/testIds';
import { ListItemV2 } from './ListItemV2';
import { NoSettlementsFound, SettlementsIntro } from './NoSettlementsFound';
import { SettlementsListHeader } from './overview/SettlementsListHeader';
import { SettlementsOverviewShimmer } from './overview/SettlementsOverviewShimmer';
import { SettlementSearchHeader } from './SettlementSearchHeader';
import { SettlementsShimmer } from './SettlementsShimmer';
import { trackExperiment, trackListing } from './trackSettlements';
import { type ListedSettlement, useOpenSettlement } from './useOpenSettlement';

interface SettlementsListProps {
  /** The screen around the list. */
  screen: AppScreenName;
}

/** What went out to the merchant's bank account, and what is on its way there. */
export function SettlementsList({ screen }: SettlementsListProps) {
  const { t } = useTranslation();
  const openSettlement = useOpenSettlement();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.SETTLEMENT_LISTING);
  // The empty default means not seen yet. '' and '0' bring up the introduction, '1' skips it, and
  // 'x' parses to NaN, which isn't <= 0, so it skips it as well.
  const [introCount, setIntroCount] = useStorageString('EMPTY_SETTLEMENTS_SCREEN_COUNT', '');
  const client = useApolloClient();
  // Governs both the cards and their shimmer, so that the placeholder has the same parts as the
  // content that replaces it.
  const hasCards = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_SETTLEMENTS_CARD);
  // Null until PagedList is mounted, hence the optional call where the header uses it.
  const pagedList = useRef<PagedListHandle>(null);
  const list = usePagedList('settlements', SETTLEMENTS_QUERY, undefined, {
    showsKnownRows: true,
  });
  const { error, filters } = list;
  // Decides what an empty list says: that nothing matches the filters, or that there is no
  // settlement at all. `fromDate` stands for the whole date range. A cleared `status` must be null
  // or undefined, as an empty array would still count as a filter.
  const isFiltered = Boolean(filters.status || filters.fromDate);

  useFilterOutcome({
    list,
    screen: AppScreenNames.SETTLEMENT_LISTING,
    // Analytics knows the two ends by these spellings.
    tab: error ? 'Settlements' : 'settlements',
  });

  const handleIntroPress = () => {
    // Storing '1' makes the check below fail on the next render, so the list takes the
    // introduction's place.
    setIntroCount('1');
    trackListing('View settlements CTA', 'Clicked', { settlementsExperimentName: 'V2' });
  };

  // Rows among the search results call `openSettlement` directly; the reports here go with presses
  // in this list.
  const handleRowPress = (settlement: ListedSettlement) => {
    const { id, status } = settlement;
    openSettlement(settlement);
    AnalyticsTracker.track({
      objectName: 'Transaction',
      actionName: 'Clicked',
      screen,
      properties: { itemStatus: status },
    });
    trackExperiment('V1', 'Settlement Id', 'Clicked', {
      settlementId: id,
      settlementStatus: status,
    });
    trackInitiatedEvent('Settlement Details Fetched');
  };

  // The retry button after a failure reloads the list alone, whereas this goes through the client
  // to reach both queries.
  const handlePullToRefresh = () => {
    trackListing('Listview', 'Refreshed', { tab: 'Settlements' });
    trackListing('Settlement Overview Refresh', 'Requested', { settlementsExperimentName: 'V2' });
    // The cards above the rows ask for settlements of their own.
    return reloadQueries(client, [SETTLEMENTS_QUERY, SETTLEMENT_CYCLE_QUERY]);
  };

  // The introduction shows until it was seen once. Unreadable values count as seen.
  if (!introCount || Number.parseInt(introCount, 10) <= 0) {
    // This return stands below the hooks, because React needs the same hooks in the same order on
    // every render.
    return <SettlementsIntro onViewSettlement={handleIntroPress} />;
  }

  return (
    <View flex={1} testID={testId('settlements-list')}>
      <PagedList
        ref={pagedList}
        list={list}
        header={
          // It asks for what it shows while the rows are on their way.
          hasCards && !error ? (
            <SettlementsListHeader scrollToRows={() => pagedList.current?.scrollToRows()} />
          ) : undefined
        }
        // After a failure there is no list to filter.
        stickyHeader={error ? undefined : <SettlementSearchHeader list={list} screen={screen} />}
        renderRow={(settlement, position) => (
          <>
            <ListItemV2
              id={settlement.id}
              amount={toAmount(settlement.amount.settlement.value)}
              status={settlement.status}
              date={getSettlementsDisplayDateFormat(settlement.createdAt ?? '')}
              onClick={() => handleRowPress(settlement)}
              testID={testId(`settlements-item-${position}`)}
            />
            <Divider />
          </>
        )}
        placeholder={
          <>
            {hasCards && <SettlementsOverviewShimmer />}
            <SettlementsShimmer />
          </>
        }
        emptyState={isFiltered ? <NoMatchFound /> : <NoSettlementsFound />}
        errorState={
          <ErrorView
            description={t('settlements.settlementsFetchError')}
            onRetry={() => list.reload()}
          />
        }
        onPullToRefresh={handlePullToRefresh}
        spaceBelow={SPACE_BELOW.helpButton}
        testID={testId('settlements-list-flatlist')}
      />
    </View>
  );
}
