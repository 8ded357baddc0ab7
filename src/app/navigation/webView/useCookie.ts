import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';

/** The session's cookies for the web dashboard: none while they are read, and none once they have expired. */
export function useCookie() {
  const [cookie, setCookie] = useState('');
  const [isReading, setIsReading] = useState(true);

  const readCookie = () => {
    setIsReading(true);
    AuthStorage.getCookie()
      .then(
        (storedCookie) => setCookie(storedCookie ?? ''),
        () => setCookie(''),
      )
      .finally(() => setIsReading(false));
  };

  useEffect(readCookie, []);

  return { cookie, isReading, readCookie };
}
