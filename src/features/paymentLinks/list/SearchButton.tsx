/*
 * Draws the search button that stands beside a list's other controls, with a thin divider before
 * it. A press changes no state here: it goes through the nearest search context, whose owner
 * decides what showing the search means.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { Search } from '#/quarl/icons/Search';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { getSearchScreen } from '#/shared/components/search/searchFilters';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { testId } from '#/shared/theme/testIds';

/** Changes a list for its search. */
export function SearchButton({ selectedTab }: { selectedTab: string }) {
  const { handleSearchVisibility } = useSearchContext();
  const handlePress = () => {
    // The tab goes along so that the owner of the context can tell which list's search was asked
    // for. The same value picks the screen name of the event below.
    handleSearchVisibility('show', selectedTab);
    AnalyticsTracker.track({
      objectName: 'Search',
      actionName: 'Clicked',
      screen: getSearchScreen(selectedTab),
    });
  };

  return (
    <View flexDirection="row" alignItems="center" gap={2}>
      <View height={3}>
        <Divider direction="vertical" color="shade.930" />
      </View>
      <Button
        variant="tertiary"
        variantColor="shade"
        size="small"
        icon={Search}
        accessibilityLabel="Search"
        onClick={handlePress}
        testID={testId('list-search-button')}
      />
    </View>
  );
}
