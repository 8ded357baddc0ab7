/**
 * Asks for what the home screen shows before it opens. The queries travel with that
 * screen's code, which the start then loads early too.
 */
const loadQueries = () => import('#/app/navigation/screens/appScreens');

/** The screens that need the answers ask again, and tell the user if that fails too. */
const ignoreFailure = () => {};

export function prefetchHome(merchantId: string) {
  loadQueries()
    .then(({ queryHome }) => queryHome(merchantId))
    .catch(ignoreFailure);
}

export function prefetchRecentPayments() {
  loadQueries()
    .then(({ queryRecentPayments }) => queryRecentPayments())
    .catch(ignoreFailure);
}
