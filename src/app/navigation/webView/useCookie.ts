import { useEffect, useEffectEvent, useState } from 'react';
import { isSessionRefused } from '#/core/graphql/refusedSession';
import AuthStorage from '#/core/store/AuthStorage';
import { whenJarIsFree } from '#/core/store/cookieJar';
import { isSessionValid } from '#/features/auth/session/storedSession';
import { useLogout } from '#/features/auth/session/useLogout';

/** The session's cookies for the web dashboard: none while they are read, and none once they have expired. */
export function useCookie() {
  const [cookie, setCookie] = useState('');
  const [isReading, setIsReading] = useState(true);

  const logout = useLogout();

  const readCookie = () =>
    whenJarIsFree()
      .then(AuthStorage.getCookie)
      .then(
        (storedCookie) => setCookie(storedCookie ?? ''),
        () => setCookie(''),
      );

  const open = useEffectEvent(() => readCookie().finally(() => setIsReading(false)));
  useEffect(() => {
    open();
  }, []);

  /** Asks the server, which renews the cookies of a session that it knows. Else only a sign-in helps. */
  const renewCookie = async () => {
    setIsReading(true);
    // A server that can't be asked now can be asked again.
    const hasEnded = await isSessionValid().then((isValid) => !isValid, isSessionRefused);
    await (hasEnded ? logout() : readCookie());
    setIsReading(false);
  };

  return { cookie, isReading, renewCookie };
}
