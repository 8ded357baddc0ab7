/*
 * Draws one destination as a row that can be pressed, for both the popular list and the search
 * results. A press first reports which option was chosen, at which place and for which term, and
 * then opens the entry's route. The term and the popular mark serve only the report and change
 * nothing on screen.
 */
import { TouchableOpacity } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { Badge } from '#/quarl/Badge';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { navigateByName } from '#/routes/navigationRef';
import { testId } from '#/shared/theme/testIds';
import { destinationIcons } from './destinationIcons';
import type { SearchConfigEntry } from './searchConfig';

type QuickActionProps = {
  action: SearchConfigEntry;
  /** What was typed to find it. */
  term?: string;
  /** Its place in the list, from 1. */
  index: number;
  isPopularSearch?: boolean;
};

export function QuickAction({
  action,
  term = '',
  index,
  isPopularSearch = false,
}: QuickActionProps) {
  const ring = useFocusRing();
  const { id, title, tab, route } = action;
  // There is an icon for every entry, since an entry's id is typed as a key of destinationIcons.
  const Icon = destinationIcons[id];

  const handlePress = () => {
    // An entry without a tab is reported with an empty optionCategory, and a popular one with an
    // empty queryTyped, as no term is passed for it.
    AnalyticsTracker.track({
      objectName: 'Search Result',
      actionName: 'Clicked',
      screen: AppScreenNames.SEARCH,
      properties: {
        version: 'v1',
        optionName: title,
        queryTyped: term,
        optionChosen: index,
        isPopularSearch,
        optionCategory: tab,
      },
    });
    navigateByName(route.screen, route.params);
  };

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={handlePress}
        style={ring}
        testID={testId('quick-action-btn')}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap="spacing.4"
          minHeight="56px"
          padding={['spacing.3', 'spacing.7']}
        >
          <Icon />
          <Box flex={1}>
            <Text>{title}</Text>
          </Box>
          {tab !== '' && <Badge size="small">{`in: ${tab}`}</Badge>}
        </Box>
      </TouchableOpacity>
      <Divider testID={testId('quick-actions-divider')} />
    </>
  );
}
