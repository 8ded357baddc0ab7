/*
 * Two GraphQL queries on a merchant's payments over a stretch of time, and the fixed variables
 * that go with the first. The daily query returns one value per point with its date; the other
 * asks for the value alone. The constants leave out the dates and aggregateBy, which the caller
 * has to add.
 */
import { graphql } from '#/graphql/graphql';

/** The payments a day, by what they are worth in the merchant's own currency. */
export const ANALYTICS_QUERY_VARIABLES = {
  interval: 'DAILY',
  indexName: 'payments',
  columnName: 'base_amount',
} as const;

export const paymentAnalytics = graphql(`
  query paymentAnalytics(
    $fromDate: DateTime!
    $toDate: DateTime!
    $interval: PaymentAnalyticsIntervalEnum
    $aggregateBy: PaymentAnalyticsAggregateByEnum!
    $filterBy: PaymentAnalyticsFilterBy
    $indexName: String!
    $columnName: String!
  ) {
    paymentAnalytics(
      fromDate: $fromDate
      toDate: $toDate
      interval: $interval
      aggregateBy: $aggregateBy
      filterBy: $filterBy
      indexName: $indexName
      columnName: $columnName
    ) {
      updatedAt
      aggregatedBy
      interval
      analytics {
        createdAt
        value
      }
    }
  }
`);

/**
 * Takes no interval and reads no createdAt. Its operation shares the name paymentAnalytics with
 * the daily query, so the name alone doesn't tell the two apart.
 */
export const TOTAL_PAYMENTS_RECEIVED_QUERY = graphql(`
  query paymentAnalytics(
    $fromDate: DateTime!
    $toDate: DateTime!
    $aggregateBy: PaymentAnalyticsAggregateByEnum!
    $indexName: String!
    $columnName: String!
  ) {
    paymentAnalytics(
      fromDate: $fromDate
      toDate: $toDate
      aggregateBy: $aggregateBy
      indexName: $indexName
      columnName: $columnName
    ) {
      updatedAt
      aggregatedBy
      analytics {
        value
      }
    }
  }
`);
