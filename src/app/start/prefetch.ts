import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import {
  askAboutSession,
  readSession,
  type StoredSession,
} from '#/features/auth/session/storedSession';

/**
 * Asks for what the home screen shows before it opens. The queries travel with that
 * screen's code, which the start then loads early too.
 */
const loadQueries = () => import('#/app/navigation/screens/appScreens');

/** The screens that need the answers ask again, and tell the user if that fails too. */
const ignoreFailure = () => {};

async function askAboutHome({ merchantId }: StoredSession) {
  const { queryHome } = await loadQueries();
  await queryHome(merchantId);
}

async function askAboutPayments(session: StoredSession) {
  const role = await askAboutSession(session);
  if (!isFeatureAllowed('payments.details', role?.payments, role?.merchant.activation?.status))
    return;
  const { queryRecentPayments } = await loadQueries();
  await queryRecentPayments();
}

/** Asks at once what the session check and the home screen ask one after the other. */
export async function prefetchSession() {
  const session = await readSession().catch(ignoreFailure);
  if (!session) return;
  askAboutHome(session).catch(ignoreFailure);
  askAboutPayments(session).catch(ignoreFailure);
}
