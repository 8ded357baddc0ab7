/*
 * Builds the root of the app: it runs the start-up hook, then draws either the update screen alone
 * or the full tree of providers around the navigation. The answer about a forced update starts as
 * false, so the full tree is drawn first and gives way if the remote configuration rules the build
 * out. A provider serves only what is nested in it, so the nesting order is part of the behaviour.
 */
import { ApolloProvider } from '@apollo/client/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DeeplinkProvider } from '#/app/navigation/deepLinks/DeeplinkProvider';
import { Navigation } from '#/app/navigation/Navigation';
import { CountryProvider } from '#/core/country/CountryProvider';
import GraphQLClient from '#/core/graphql/client';
import { CodePush } from '#/core/updates/CodePush';
import { firstWindowMetrics } from '#/platform/device/windowMetrics';
import { QuarlProvider } from '#/quarl/QuarlProvider';
import { paymentTheme } from '#/quarl/themes';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { lightTheme, ThemeProvider } from '#/shared/theme/theme';
import { AppUpdate } from './AppUpdate';
import { AuthProvider } from './AuthProvider';
import { ErrorBoundary } from './ErrorBoundary';
import { StorageProvider } from './StorageProvider';
import { useForcedUpdate } from './useForcedUpdate';
import { useStartUp } from './useStartUp';

export function Wrapper() {
  useStartUp();
  const updateRequired = useForcedUpdate();

  // Once this turns true, the whole tree below is unmounted. The update screen has the theme and
  // the safe area around it, but none of the other providers.
  if (updateRequired) {
    return (
      <ThemeProvider theme={lightTheme}>
        <SafeAreaProvider initialMetrics={firstWindowMetrics}>
          <AppUpdate />
        </SafeAreaProvider>
      </ThemeProvider>
    );
  }

  // StorageProvider is outermost because it holds its children back until the stored values have
  // been moved. ErrorBoundary sits inside the theme and snackbar providers, which therefore stay
  // mounted when something below it fails to draw.
  return (
    <StorageProvider>
      <CountryProvider>
        <ApolloProvider client={GraphQLClient}>
          <SafeAreaProvider initialMetrics={firstWindowMetrics}>
            <QuarlProvider themeTokens={paymentTheme} colorScheme="light">
              <ThemeProvider theme={lightTheme}>
                <SnackbarProvider>
                  <ErrorBoundary>
                    <CodePush>
                      <AuthProvider>
                        <DeeplinkProvider>
                          <StatusBar />
                          <Navigation />
                        </DeeplinkProvider>
                      </AuthProvider>
                    </CodePush>
                  </ErrorBoundary>
                </SnackbarProvider>
              </ThemeProvider>
            </QuarlProvider>
          </SafeAreaProvider>
        </ApolloProvider>
      </CountryProvider>
    </StorageProvider>
  );
}
