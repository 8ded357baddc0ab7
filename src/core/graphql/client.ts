import { ApolloClient } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { HttpLink } from '@apollo/client/link/http';
import { buildConfig } from '#/platform/buildConfig';
import { device } from '#/platform/device/device';
import { answersAheadLink } from './answersAhead';
import { breadcrumbLink } from './breadcrumbLink';
import { type CacheMergeConfig, createCache } from './cache';
import { errorLink } from './errorLink';
import { forgetAtMerchantSwitch } from './forgetMerchantAnswers';
import { merchantGuardLink } from './merchantGuardLink';
import { merchantRecordLink } from './merchantRecordLink';
import { plainFailureLink } from './plainFailureLink';
import { sessionHeadersLink, sessionRenewalLink } from './sessionHeaders';
import { sharedRequestsLink } from './sharedRequestsLink';
import { uploadFetch } from './uploadFetch';
import { wholeListsLink } from './wholeListsLink';

/** Start-up sets it from the remote configuration. */
export const APOLLO_CACHE_CUSTOM_MERGE_CONFIG: CacheMergeConfig = { disableCustomMerge: false };

const httpLink = new HttpLink({
  uri: buildConfig.GRAPHQL_SERVER_URL,
  headers: { 'X-Kestrane-App': 'true' },
  fetch: uploadFetch as typeof fetch,
  // The server reads some variables that the documents don't declare.
  includeUnusedVariables: true,
  // A third of a query would be its indentation.
  print: (document, print) => print(document).replace(/\s+/g, ' '),
});

const GraphQLClient = new ApolloClient({
  clientAwareness: { name: 'quillmere', version: device.appVersion },
  // The library would name itself in each request's extensions, which a strict server refuses.
  enhancedClientAwareness: { transport: false },
  cache: createCache(APOLLO_CACHE_CUSTOM_MERGE_CONFIG),
  // By default a reload passes over the cache's merges: a list's would take away the fields that
  // only the details ask for, and the other way round, and each would ask the server again.
  defaultOptions: { watchQuery: { refetchWritePolicy: 'merge' } },
  queryDeduplication: false,
  link: ApolloLink.from([
    sharedRequestsLink,
    answersAheadLink,
    merchantRecordLink,
    plainFailureLink,
    breadcrumbLink,
    merchantGuardLink,
    sessionHeadersLink,
    sessionRenewalLink,
    errorLink,
    wholeListsLink,
    httpLink,
  ]),
});

forgetAtMerchantSwitch(GraphQLClient.cache);

export default GraphQLClient;
