/*
 * Renders the kit's sections one under another, or just the one named in the address. Each section
 * is a lazy component that waits for the texts and then for its own module, behind its own
 * spinner, so a slow section doesn't hold back the others.
 */
import { lazy, Suspense } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { QuarlProvider } from '#/quarl/QuarlProvider';
import { paymentTheme } from '#/quarl/themes';
import { lightTheme, ThemeProvider } from '#/shared/theme/theme';
import { sections } from './sections';

/**
 * '/kit/Entries' splits into '', 'kit' and 'Entries', so index 2 gives 'Entries'. '/kit' gives '',
 * which lets all sections through.
 */
const chosenName = decodeURIComponent(location.pathname.split('/')[2] ?? '');

/** Imported as the app does it: a second, static import would move the texts into the start. */
function loadTexts() {
  return import('#/i18n/laterTexts');
}

/**
 * Built once, outside the component: lazy() called during a render would give a new component type
 * each time, and the section would lose its state. A name that matches no section leaves the page
 * empty.
 */
const shownSections = Object.entries(sections)
  .filter(([name]) => !chosenName || name === chosenName)
  .map(([name, load]) => ({ name, Section: lazy(() => loadTexts().then(load)) }));

export default function KitPage() {
  return (
    <SafeAreaProvider>
      <QuarlProvider themeTokens={paymentTheme} colorScheme="light">
        <ThemeProvider theme={lightTheme}>
          <ScrollView style={{ backgroundColor: lightTheme.quarlOld.colors.background[100] }}>
            {shownSections.map(({ name, Section }) => (
              <View key={name} padding={[2, 2, 3]} testID={name}>
                <Text size="xxlarge" weight="bold" accessibilityRole="header">
                  {name}
                </Text>
                <Suspense fallback={<ActivityIndicator />}>
                  <Section />
                </Suspense>
              </View>
            ))}
          </ScrollView>
        </ThemeProvider>
      </QuarlProvider>
    </SafeAreaProvider>
  );
}
