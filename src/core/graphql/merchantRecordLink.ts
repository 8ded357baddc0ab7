import { ApolloLink } from '@apollo/client/link';
import { defer, finalize, mergeMap, type Observable, of } from 'rxjs';
import { getAsker, isHere } from '#/core/store/asker';
import { withTimeLimit } from '#/core/timeLimit';
import i18n from '#/i18n/i18n';
import { NothingDoneError } from './plainFailureLink';

/** As long as a picture may take on its way. */
const LONGEST_WAIT_MS = 30_000;

let latestChange: Promise<void> = Promise.resolve();
let endedChanges = 0;

const speaksOfRecord = ({ query }: ApolloLink.Operation) =>
  query.definitions.some(
    (part) => part.kind === 'FragmentDefinition' && part.name.value === 'MerchantFragment',
  );

function joinQueue() {
  const earlier = latestChange;
  let leave = () => {};
  latestChange = new Promise((resolve) => {
    leave = resolve;
  });
  return { earlier, leave };
}

/**
 * Each change of the merchant's record is answered with the whole record. One goes after the
 * other, and a query whose answer was overtaken by a change asks again: what is older than the
 * last change would take that back in the cache, and in the forms that are filled from there.
 */
export const merchantRecordLink = new ApolloLink((operation, forward) => {
  if (!speaksOfRecord(operation)) return forward(operation);

  const ask = (): Observable<ApolloLink.Result> => {
    const changesBefore = endedChanges;
    return forward(operation).pipe(
      mergeMap((answer) => (endedChanges === changesBefore ? of(answer) : ask())),
    );
  };
  if (operation.operationType === 'query') return ask();

  const asker = getAsker();
  const { earlier, leave } = joinQueue();
  return defer(() => withTimeLimit(earlier, LONGEST_WAIT_MS).catch(() => {})).pipe(
    mergeMap(() => {
      if (isHere(asker)) return forward(operation);
      throw new NothingDoneError(i18n.t('common.somethingWentWrong'));
    }),
    finalize(() => {
      endedChanges += 1;
      leave();
    }),
  );
});
