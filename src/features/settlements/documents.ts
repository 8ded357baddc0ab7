/*
 * Holds the GraphQL documents for settlements: the paged list, a single settlement by id or by
 * UTR, the merchant's configuration and the transactions behind a settlement. The types used
 * elsewhere are derived from these documents with `ResultOf`, so a field removed here vanishes
 * from them too, and code that reads it stops compiling.
 */
import { graphql } from '#/graphql/graphql';

/**
 * Only `limit` and `offset` are required; the dates and the list of statuses may be left out. The
 * answer repeats both and adds `total` beside the rows.
 */
export const SETTLEMENTS_QUERY = graphql(`
  query settlements(
    $fromDate: DateTime
    $toDate: DateTime
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $status: [SettlementStatusEnum!]
  ) {
    settlements(
      fromDate: $fromDate
      toDate: $toDate
      limit: $limit
      offset: $offset
      status: $status
    ) {
      settlements {
        id
        amount {
          settlement {
            value
            currency {
              code
            }
          }
        }
        status
        createdAt
      }
      limit
      total
      offset
    }
  }
`);

/** What a row of the list has told about a settlement. */
export const KNOWN_SETTLEMENT = graphql(`
  fragment KnownSettlement on Settlement {
    status
    createdAt
    amount {
      settlement {
        value
      }
    }
  }
`);

/**
 * The types in `breakup.ts` are built on this selection: `Settlement` is the object itself, with
 * null excluded, and `SettlementBreakupItem` one entry of `breakUp`. Splitting and adding up need
 * `transactionType` and the amount's `value`, and the map of labels needs `component`. `utr` feeds
 * the second row of the info card, and `status` and `createdAt` decide what the timeline shows.
 */
export const SETTLEMENT_BY_ID_QUERY = graphql(`
  query settlementById($id: ID!) {
    settlementById(id: $id) {
      id
      utr
      amount {
        settlement {
          value
          currency {
            code
            name
          }
        }
        fee
        tax
      }
      status
      breakUp {
        transactionType
        amount {
          value
          currency {
            name
            code
          }
        }
        component
        count
      }
      createdAt
    }
  }
`);

/** The bank may have sent several settlements in one transfer. */
export const SETTLEMENT_BY_UTR_QUERY = graphql(`
  query settlementByUtr($utr: String!) {
    settlementByUtr(utr: $utr) {
      amount {
        fee
        settlement {
          value
          currency {
            code
            name
          }
        }
        tax
      }
      createdAt
      id
      status
      utr
    }
  }
`);

/** Whether anything keeps the merchant's money from going out. */
export const SETTLEMENT_CONFIG_QUERY = graphql(`
  query merchantSettlementConfig {
    merchantSettlementConfig {
      __typename
      ... on MerchantSettlementConfigSuccessResponse {
        code
        success
        message
        fundsOnHold
        settlementsOnHold
        settlementBlocked
      }
      ... on MerchantSettlementConfigFailureResponse {
        code
        success
        message
      }
    }
  }
`);

/** What a settlement consists of, one kind at a time. */
export const SETTLEMENT_TRANSACTION_SOURCE_QUERY = graphql(`
  query getSettlementTransactions(
    $id: ID!
    $limit: PositiveInt!
    $offset: NonNegativeInt!
    $sourceType: SettlementBreakupComponentEnum!
  ) {
    settlementById(id: $id) {
      id
      transactionSources(limit: $limit, offset: $offset, sourceType: $sourceType) {
        __typename
        id
        status
        createdAt
        amount {
          value
          currency {
            code
          }
        }
      }
    }
  }
`);
