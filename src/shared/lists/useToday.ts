import { startOfToday } from 'date-fns/startOfToday';
import { useEffect, useState } from 'react';
import { onAppStateChange } from '#/platform/lifecycle/appState';

const MINUTE = 60 * 1000;
const readToday = () => startOfToday().getTime();

/** The start of the current day. It changes at midnight, so that open screens are drawn again. */
export function useToday() {
  const [today, setToday] = useState(readToday);
  useEffect(() => {
    const look = () => setToday(readToday());
    const timer = setInterval(look, MINUTE);
    const stopListening = onAppStateChange(look);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, []);
  return today;
}
