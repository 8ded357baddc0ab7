/*
 * Shows the help button over a list that is long enough to scroll, in a frame with a second screen
 * that prints what it was opened with.
 */
import { use } from 'react';
import { ScrollView } from 'react-native';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppRoute } from '#/routes/useAppNavigation';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';

/**
 * Started once at module level, because use() needs the same promise on every render; one made
 * while rendering would suspend again and again.
 */
const remoteConfigReady = RemoteConfig.init();

function List() {
  // The hook turns scroll events, at most one per 200 ms, into whether the button is expanded.
  const { onScroll, buttonExpanded } = useHelpScroll();
  return (
    <View flex={1}>
      <ScrollView onScroll={onScroll} scrollEventThrottle={200} testID="list">
        {Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`).map((row) => (
          <Text key={row}>{row}</Text>
        ))}
      </ScrollView>
      <HelpWidget screen="Settings" expand={buttonExpanded} />
    </View>
  );
}

function OpenedPage() {
  // Prints the title and address from the route and loads no page.
  const { params } = useAppRoute<'WebView'>();
  return (
    <Text>
      {params.title}: {params.url}
    </Text>
  );
}

export default function HelpButton() {
  // Suspends until the setting is loaded, so the button is first drawn with it in place.
  use(remoteConfigReady);
  return (
    <Example title="Over a list, when the remote setting allows it" direction="column">
      <View height={50}>
        <SnackbarProvider>
          <AppFrame screens={{ Settings: List, WebView: OpenedPage }} />
        </SnackbarProvider>
      </View>
    </Example>
  );
}
