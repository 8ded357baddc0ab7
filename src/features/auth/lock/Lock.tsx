import { LockEmail } from './LockEmail';
import { LockPhone } from './LockPhone';
import { useLockedUser } from './useLockedUser';

/** Has the user sign in again, the way they did before. */
export function Lock() {
  const { source } = useLockedUser();
  return source === 'PHONE' ? <LockPhone /> : <LockEmail />;
}
