import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { useStorageString } from '#/core/store/storageHooks';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { TWO_FACTOR_AUTH_USER_QUERY } from './documents';

/** Keeps the session's record of the user's factors up to date while a screen needs it. */
export function useTwoFactorUser() {
  const { setUserData } = useAuthContext();
  const showFailure = useFailureSnackbar();
  const [id = ''] = useStorageString('USER_ID');
  const { data, error, loading, refetch } = useQuery(TWO_FACTOR_AUTH_USER_QUERY, {
    variables: { id },
    skip: !id,
    fetchPolicy: 'network-only',
  });

  const keepUser = useEffectEvent(() => setUserData(data?.userById ?? undefined));
  useEffect(() => {
    keepUser();
  }, [data]);

  const tellFailure = useEffectEvent((message: string) => showFailure(formatApolloError(message)));
  useEffect(() => {
    if (error) tellFailure(error.message);
  }, [error]);

  /** Resolves with nothing when it fails, which is told as any failed load is. */
  async function reloadUser() {
    const answer = await refetch().catch(() => undefined);
    return answer?.data?.userById ?? undefined;
  }

  return { reloadUser, isLoadingUser: loading };
}
