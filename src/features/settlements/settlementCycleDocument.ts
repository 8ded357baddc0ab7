import { graphql } from '#/graphql/graphql';

/** The merchant's balance, and when it goes to the bank. */
export const SETTLEMENT_CYCLE_QUERY = graphql(`
  query settlementCycle {
    settlementCycle {
      accountBalance {
        value
        currency {
          code
        }
      }
      amountToBeSettled {
        value
        currency {
          code
        }
      }
      nextSettlementOn
      isOnHold
      reason
    }
  }
`);
