import type { ApolloClient } from '@apollo/client';
import type { Outcome } from '#/shared/requests/sendRequest';
import type { Order } from './openOrders';

/** What any mutation answers. */
export type AnyAnswer = Record<string, object>;

export type OrderOutcome<Result = unknown> = Outcome<AnyAnswer, Result>;

export interface OrderKind<Variables, Result = unknown> {
  /** The name under which the device keeps open orders of this kind. */
  name: string;
  /** As news call it: "Refund of ₹499.00". */
  describe: (variables: Variables) => string;
  /** What makes two orders the same, if not all of their variables. */
  identify?: (variables: Variables) => unknown;
  /** Ids of the records that exist now; the order's result is a record that isn't among them. */
  listPresent: (client: ApolloClient, variables: Variables) => Promise<string[]>;
  send: (client: ApolloClient, variables: Variables) => Promise<OrderOutcome<Result>>;
  /**
   * Looks in the server's records for the result of an order. Nothing if there is no record that
   * fits. An unknown end is one that only the merchant can tell, and its message asks for that.
   */
  find: (
    client: ApolloClient,
    order: Order<Variables>,
  ) => Promise<OrderOutcome<Result> | undefined>;
  /** Reloads whatever shows the result. The user may have switched to another merchant by then. */
  onEnd?: (client: ApolloClient, order: Order<Variables>, outcome: OrderOutcome<Result>) => void;
}
