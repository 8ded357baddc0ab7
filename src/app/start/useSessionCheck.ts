import { useEffect, useEffectEvent, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getCountryFromCode, India } from '#/core/country/countries';
import GraphQLClient from '#/core/graphql/client';
import { getSessionSignal } from '#/core/graphql/currentSession';
import { isSessionRefused } from '#/core/graphql/refusedSession';
import AuthStorage from '#/core/store/AuthStorage';
import {
  findValidSession,
  loadUser,
  type StoredSession,
  storeOrganisation,
  storeSecondBrand,
} from '#/features/auth/session/storedSession';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

type SessionFlags = {
  setRetrying: (retrying: boolean) => void;
  setUserAuthenticating: (authenticating: boolean) => void;
  setUserAuthenticated: (authenticated: boolean) => void;
};

function trackSecondBrand(status: 'success' | 'failure') {
  AnalyticsTracker.track({
    objectName: 'OrgByDomain',
    actionName: 'Result',
    screen: AppScreenNames.AUTH,
    properties: { status },
  });
}

/** Reads the country again at each try, since the user may have changed it after a failed start. */
async function isInIndia() {
  const code = await AuthStorage.getItem('COUNTRY_CODE_SELECTED').catch(() => undefined);
  return getCountryFromCode(code) === India;
}

async function forgetAnswers() {
  GraphQLClient.stop();
  await GraphQLClient.clearStore();
}

/** Runs one step of the check, and drops its answer if the user has begun to sign in meanwhile. */
function proceed<Answer>(
  ask: (isStillWanted: () => boolean) => Promise<Answer>,
  onAnswer: (answer: Answer) => void,
  onFailure: (error: unknown) => void,
) {
  const session = getSessionSignal();
  ask(() => !session.aborted).then(
    (answer) => {
      if (!session.aborted) onAnswer(answer);
    },
    (error) => {
      if (!session.aborted) onFailure(error);
    },
  );
}

/**
 * Finds out at the start whether the stored session still holds: the organisation
 * first, then the session, then its user. A step that fails can be tried again,
 * and the rest follows from there.
 */
export function useSessionCheck(flags: SessionFlags) {
  const { setRetrying, setUserAuthenticating, setUserAuthenticated } = flags;
  const { t } = useTranslation();
  const snackbar = useSnackbar();
  const [failedSession, setFailedSession] = useState<StoredSession>();

  const end = (authenticated: boolean) => {
    setUserAuthenticated(authenticated);
    setUserAuthenticating(false);
  };

  const offerRetry = (onClick: () => void, autoHide = false) => {
    const action = { label: t('snackbars.retry'), onClick };
    const title = t('snackbars.generalNegativeText');
    snackbar.show({ variant: 'negative', title, action, autoHide, outlivesScreen: true });
  };

  const offerRetryOf = (step: () => void) => {
    setRetrying(false);
    offerRetry(async () => {
      setRetrying(true);
      snackbar.close();
      // Answers that were requested ahead at the start may be outdated by now.
      await forgetAnswers();
      step();
    });
  };

  const checkOrganisation = () => {
    proceed(
      storeOrganisation,
      async () => {
        snackbar.close();
        if (await isInIndia()) {
          setRetrying(false);
          checkSession();
        } else {
          checkSecondBrand();
        }
      },
      () => {
        setUserAuthenticating(false);
        offerRetryOf(checkOrganisation);
      },
    );
  };

  const checkSecondBrand = () => {
    proceed(
      storeSecondBrand,
      () => {
        setRetrying(false);
        snackbar.close();
        checkSession();
        trackSecondBrand('success');
      },
      () => {
        offerRetryOf(checkSecondBrand);
        trackSecondBrand('failure');
      },
    );
  };

  const checkSession = () => {
    proceed(
      findValidSession,
      (session) => {
        if (!session) return end(false);
        checkUser(session);
      },
      async (error) => {
        await forgetAnswers();
        setRetrying(false);
        if (isSessionRefused(error)) end(false);
        else offerRetryOf(checkSession);
      },
    );
  };

  const checkUser = (session: StoredSession) => {
    setFailedSession(undefined);
    proceed(
      () => loadUser(session),
      (user) => {
        // The lock signs in with this address, which may have changed since the last start.
        if (user?.email) AuthStorage.setItem('USER_EMAIL', user.email).catch(() => {});
        // Home's answers were loaded a moment ago, so its first drawing takes them from the cache.
        GraphQLClient.prioritizeCacheValues = true;
        end(true);
      },
      async (error) => {
        await forgetAnswers();
        if (isSessionRefused(error)) return end(false);
        setFailedSession(session);
        offerRetry(() => checkUser(session), true);
      },
    );
  };

  const start = useEffectEvent(checkOrganisation);
  useEffect(() => {
    start();
  }, []);

  return { retryUserCheck: failedSession && (() => checkUser(failedSession)) };
}
