import { clearCookies } from '#/platform/storage/cookies';
import { appStore } from './appStore';

/**
 * Where the cookies of somebody who has signed out still are: in the jar, whence they would travel
 * with whatever is sent next, or only under KST_COOKIE, until an answer replaces them there.
 */
type Place = 'IN_JAR' | 'STORED';

const getPlace = () => appStore.getString('LEFT_COOKIES') as Place | undefined;
const setPlace = (place: Place) => appStore.set('LEFT_COOKIES', place);

let farewell: Promise<unknown> | undefined;
let clearing: Promise<void> | undefined;

async function clear() {
  await clearCookies();
  if (isJarTaken()) setPlace('STORED');
}

/** Nothing leaves the device meanwhile, or an answer's new cookies might be cleared as well. */
export function emptyJar() {
  clearing ??= clear().finally(() => {
    clearing = undefined;
  });
  return clearing;
}

/** The session in the jar has ended for this device. Only its farewell may still travel with it. */
export async function leaveCookies(farewellUnderWay?: Promise<unknown>) {
  farewell = farewellUnderWay ?? farewell;
  setPlace('IN_JAR');
}

/** Whether a sign-out hasn't come as far as to empty the jar. */
export const isJarTaken = () => getPlace() === 'IN_JAR';

/** Whether the stored cookies are those of somebody who has signed out. */
export const areCookiesLeft = () => getPlace() !== undefined;

/** An answer has replaced the stored cookies. */
export function welcomeCookies() {
  if (getPlace() === 'STORED') appStore.remove('LEFT_COOKIES');
}

/**
 * Resolves once nothing in the jar belongs to somebody who has signed out. Whatever travels with
 * the jar's cookies waits for this: requests and the company's web pages.
 */
export async function whenJarIsFree() {
  if (isJarTaken()) await farewell;
  if (isJarTaken()) await emptyJar();
  else await clearing?.catch(() => {});
}
