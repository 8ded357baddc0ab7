/*
 * Shows the search field and, below it, the popular destinations, the matches or an empty state.
 * What is typed lives in `text` and reaches useSearch as `term` only after a pause, so the list
 * isn't searched anew for each letter. The body goes by `term`, and so lags behind the field for a
 * moment. A second, longer pause holds back the analytics event until the term and its number of
 * results have settled.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { ChevronLeftIcon } from '#/quarl/icons/ChevronLeft';
import { Close } from '#/quarl/icons/Close';
import { Search as SearchIcon } from '#/quarl/icons/Search';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { EmptyList } from './EmptyList';
import { PopularSearches } from './PopularSearches';
import { QuickAction } from './QuickAction';
import { useSearch } from './useSearch';

const TYPING_PAUSE_MS = 200;
const TRACKING_PAUSE_MS = 500;

/** Finds features, settings and products by name, and leads there. */
export function Search() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { term, setTerm, popularSearches, result } = useSearch();
  const [text, setText] = useState('');
  const optionSetTotal = result.length;

  // Each change of the text cancels the timer before it. Three letters typed less than 200 ms
  // apart thus set the term once, 200 ms after the last. Leaving the screen cancels it too.
  useEffect(() => {
    const timer = setTimeout(() => setTerm(text), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text, setTerm]);

  // The wait starts when the term is set, so a search is reported about 700 ms after the last
  // letter: 200 for the term and 500 here. A changed number of results starts the wait again.
  useEffect(() => {
    // Neither opening the screen nor clearing the field counts as a search.
    if (!term) return;
    const timer = setTimeout(() => {
      AnalyticsTracker.track({
        objectName: 'Search Type',
        actionName: 'Initiated',
        screen: AppScreenNames.SEARCH,
        properties: { queryTyped: term, version: 'v1', optionSetTotal },
      });
    }, TRACKING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [term, optionSetTotal]);

  // Sets the term as well, so that the popular list is back at once and not 200 ms later. The
  // timer that the emptied text starts then sets the same empty term, which changes nothing.
  const clear = () => {
    setText('');
    setTerm('');
  };

  return (
    <SafeAreaView color="dark.900">
      <StatusBar barStyle="light-content" />
      <DarkBackgroundContainer padding={[0, 2, 2]}>
        <View flexDirection="row" alignItems="center" minHeight={7} margin={[0, 0, 0, -1.5]}>
          <IconButton
            icon={ChevronLeftIcon}
            size="large"
            contrast="high"
            accessibilityLabel="Back"
            onClick={goBack}
            testID={testId('quick-actions-back-button')}
          />
          <Text size="large" weight="bold" color="white.900" accessibilityRole="header">
            {t('search.search')}
          </Text>
        </View>
        <TextInput
          value={text}
          onChange={setText}
          accessibilityLabel={t('search.search')}
          placeholder={t('search.searchInputPlaceholder')}
          iconLeft={SearchIcon}
          iconRight={text ? Close : undefined}
          iconRightLabel="Clear"
          iconRightTestID={testId('clear-input')}
          onIconRightClick={clear}
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="search"
          testID={testId('search-input')}
        />
      </DarkBackgroundContainer>
      <View flex={1} backgroundColor="background.200">
        <ScrollView keyboardShouldPersistTaps="handled">
          {term === '' && <PopularSearches popularSearches={popularSearches} />}
          {term !== '' && result.length === 0 && <EmptyList />}
          {result.map((action, position) => (
            <QuickAction key={action.id} action={action} index={position + 1} term={term} />
          ))}
        </ScrollView>
      </View>
    </SafeAreaView>
  );
}
