import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';

type Session = { userAuthenticating: boolean; userAuthenticated: boolean };

const readIsFirstLaunch = async () =>
  !(await AuthStorage.getItem('USER_ID')) && !(await AuthStorage.getItem('FIRST_TIME_APP_LAUNCH'));

/** Whether nobody has signed in or passed the walkthrough on this device yet. */
export function useFirstLaunch({ userAuthenticating, userAuthenticated }: Session) {
  const [isFirstLaunch, setIsFirstLaunch] = useState(false);
  // A user who signs in and out again has seen the app, and isn't shown the tour.
  if (userAuthenticated && isFirstLaunch) setIsFirstLaunch(false);

  useEffect(() => {
    readIsFirstLaunch().then(setIsFirstLaunch, () => {}); // The store has reported it.
  }, [userAuthenticating]);

  return isFirstLaunch;
}
