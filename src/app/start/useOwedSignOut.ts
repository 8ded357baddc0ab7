import { useEffect } from 'react';
import GraphQLClient from '#/core/graphql/client';
import { settleSignOuts } from '#/features/auth/session/signOutAtServer';
import { onConnectivityChange } from '#/platform/device/connectivity';

/** Tells the server of a sign-out that hasn't reached it, as soon as there is a connection. */
export function useOwedSignOut() {
  useEffect(
    () =>
      onConnectivityChange(({ isConnected }) => {
        if (isConnected) settleSignOuts(GraphQLClient);
      }),
    [],
  );
}
