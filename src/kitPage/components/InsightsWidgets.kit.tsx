import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import GraphQLClient from '#/core/graphql/client';
import { Analytics } from '#/insights/Analytics';
import { PaymentAnalyticsHomeWidget } from '#/insights/home/PaymentAnalyticsHomeWidget';
import { navigationRef } from '#/navigation/navigationRef';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Example } from '../Example';

const Stack = createNativeStackNavigator();

function Widgets() {
  const [position, setPosition] = useState(1);
  return (
    <View flex={1} backgroundColor="background.200">
      <Example title="Payments are live" direction="column">
        <PaymentAnalyticsHomeWidget
          activationData={{ activation: { status: 'ACTIVATED_MCC_PENDING' } }}
          widgetPosition={position}
        />
        <Button variant="secondary" onClick={() => setPosition(position + 1)}>
          Move down
        </Button>
      </Example>
      <Example title="Not live yet" direction="column">
        <PaymentAnalyticsHomeWidget
          activationData={{ activation: { status: 'UNDER_REVIEW' } }}
          widgetPosition={11}
        />
      </Example>
      <Example title="Without the merchant's record" direction="column">
        <PaymentAnalyticsHomeWidget widgetPosition={12} />
      </Example>
    </View>
  );
}

export default function InsightsWidgets() {
  return (
    <ApolloProvider client={GraphQLClient}>
      {/* As wide as the window, like Home. */}
      <View height={110} margin={[0, -2]}>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Home" component={Widgets} />
            <Stack.Screen name="Analytics" component={Analytics} />
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </ApolloProvider>
  );
}
