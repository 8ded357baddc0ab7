/*
 * Wraps screens in the server's client, the user's role and a navigator, so that pieces can use
 * all three as they stand. The navigator opens its first child, so the order of the keys in
 * screens decides what shows.
 */
import { ApolloProvider } from '@apollo/client/react';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { UserRoleProvider } from '#/core/gates/UserRoleProvider';
import GraphQLClient from '#/core/graphql/client';
import { navigationRef } from '#/routes/navigationRef';
import type { RouteParams } from '#/routes/RouteParams';

const Stack = createNativeStackNavigator();
/**
 * The transparent background lets whatever lies behind the frame show through.
 */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };

/**
 * Partial lets a caller give only the screens its piece can reach, while the keys must still be
 * route names.
 */
type AppFrameProps = { screens: Partial<Record<keyof RouteParams, ComponentType>> };

/** Surrounds pieces that ask the server and open other screens; the first one given is on show. */
export function AppFrame({ screens }: AppFrameProps) {
  return (
    <ApolloProvider client={GraphQLClient}>
      <UserRoleProvider>
        <NavigationContainer ref={navigationRef} theme={theme} documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {Object.entries(screens).map(([name, component]) => (
              <Stack.Screen key={name} name={name} component={component} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </UserRoleProvider>
    </ApolloProvider>
  );
}
