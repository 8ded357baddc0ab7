/*
 * Records each GraphQL result or failure that passes through the link chain as a breadcrumb,
 * without changing what the caller receives.
 */
import { ApolloLink } from '@apollo/client/link';
import { print } from '@apollo/client/utilities';
import { tap } from 'rxjs';
import { addBreadcrumb } from '#/platform/reports/errorReports';

/**
 * Without a failure the level is info and the data has no `error` key at all.
 */
function leaveBreadcrumb(operation: ApolloLink.Operation, failure?: unknown) {
  const { operationType, operationName, query, variables } = operation;
  addBreadcrumb({
    category: `graphql.${operationType}`,
    level: failure ? 'error' : 'info',
    data: {
      operationName,
      query: print(query),
      variables: JSON.stringify(variables),
      ...(failure !== undefined && { error: String(failure) }),
    },
  });
}

/** Leaves the trail of requests that an error report shows. */
export const breadcrumbLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      // GraphQL errors come inside a normal result, so they are looked for here, and the first one
      // stands for them all. The `error` callback covers requests that fail as a whole.
      next: ({ errors }) => leaveBreadcrumb(operation, errors?.[0]?.message),
      error: (error) => leaveBreadcrumb(operation, error),
    }),
  ),
);
