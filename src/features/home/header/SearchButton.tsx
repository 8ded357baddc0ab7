import { useWindowDimensions } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { SearchIcon } from '#/quarl/icons/Search';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { usePopUp } from '#/shared/components/sheets/usePopUp';
import Tooltip from '#/shared/components/Tooltip';
import { testId } from '#/shared/theme/testIds';
import { SearchTooltip } from './SearchTooltip';

function trackSearch(objectName: string) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen: AppScreenNames.HOME,
    properties: { version: 'v1' },
  });
}

/** Opens the search, which introduces itself at the first start that doesn't follow a sign-up. */
export function SearchButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { width } = useWindowDimensions();
  const [isIntroduced, setIsIntroduced] = useStorageString('ADVANCED_SEARCH_TOOLTIP_SHOWN');
  const [isNewSignup] = useStorageString('NEW_SIGNUP');
  const isOpen = usePopUp(!isIntroduced && isNewSignup === 'false');

  const handleSearchTooltipClose = () => {
    trackSearch('Search Bar Introduction');
    setIsIntroduced('1');
  };

  const handleSearchClick = () => {
    trackSearch('Search Button');
    setIsIntroduced('1');
    navigate(RouteNames.SEARCH);
  };

  return (
    <Tooltip
      isVisible={isOpen}
      onClose={handleSearchTooltipClose}
      onBubblePress={handleSearchTooltipClose}
      content={<SearchTooltip onDismiss={handleSearchTooltipClose} />}
      spotlight={
        <View width="44px" height="44px" alignItems="center" justifyContent="center">
          <SearchIcon size="large" color="surface.text.normal.highContrast" />
        </View>
      }
      placement="below"
      maxWidth={width / 1.5}
      backgroundColor="dark.800"
    >
      <IconButton
        icon={SearchIcon}
        size="large"
        contrast="high"
        accessibilityLabel={t('search.search')}
        onClick={handleSearchClick}
        testID={testId('open-search-button')}
      />
    </Tooltip>
  );
}
