import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { use } from 'react';
import { ScrollView } from 'react-native';
import GraphQLClient from '#/core/graphql/client';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { navigationRef } from '#/navigation/navigationRef';
import { useAppRoute } from '#/navigation/useAppNavigation';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HelpWidget } from '#/shared/components/HelpWidget';
import { useHelpScroll } from '#/shared/components/useHelpScroll';

const Stack = createNativeStackNavigator();
const remoteConfigReady = RemoteConfig.init();

function List() {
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
  const { params } = useAppRoute<'WebView'>();
  return (
    <Text>
      {params.title}: {params.url}
    </Text>
  );
}

export default function HelpButton() {
  use(remoteConfigReady);
  return (
    <ApolloProvider client={GraphQLClient}>
      <View height={50}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Settings" component={List} />
            <Stack.Screen name="WebView" component={OpenedPage} />
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </ApolloProvider>
  );
}
