import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { findValidSession } from '#/features/auth/session/storedSession';
import { useLogout } from '#/features/auth/session/useLogout';

/** The session's cookies for the web dashboard: none while they are read, and none once they have expired. */
export function useCookie() {
  const [cookie, setCookie] = useState('');
  const [isReading, setIsReading] = useState(true);

  const logout = useLogout();

  useEffect(() => {
    AuthStorage.getCookie()
      .then(
        (storedCookie) => setCookie(storedCookie ?? ''),
        () => setCookie(''),
      )
      .finally(() => setIsReading(false));
  }, []);

  /** Asks the server, which renews the cookies of a session that it knows. Else only a sign-in helps. */
  const renewCookie = async () => {
    setIsReading(true);
    try {
      const session = await findValidSession();
      const renewedCookie = session && (await AuthStorage.getCookie());
      if (renewedCookie) setCookie(renewedCookie);
      else await logout();
    } catch {
      // The server could not be asked, and can be asked again.
    }
    setIsReading(false);
  };

  return { cookie, isReading, renewCookie };
}
