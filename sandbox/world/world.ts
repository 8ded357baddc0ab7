import type {
  AdjustmentRecord,
  CodeRecord,
  FileRecord,
  Membership,
  MerchantRecord,
  MessageRecord,
  OrderRecord,
  OrganisationRecord,
  PaymentLinkRecord,
  PaymentRecord,
  PushTokenRecord,
  QrCodeRecord,
  RefundRecord,
  SessionRecord,
  SettlementRecord,
  UserRecord,
} from './records';
import { SERVED_REMOTE_CONFIG } from './remoteConfig';

/** What a scenario sets up. */
export type WorldData = {
  organisations: OrganisationRecord[];
  users: UserRecord[];
  memberships: Membership[];
  merchants: MerchantRecord[];
  payments: PaymentRecord[];
  refunds: RefundRecord[];
  adjustments: AdjustmentRecord[];
  settlements: SettlementRecord[];
  paymentLinks: PaymentLinkRecord[];
  qrCodes: QrCodeRecord[];
  orders: OrderRecord[];
};

/** Makes the next calls of a root field go wrong. */
export type ForcedFailure = {
  field: string;
  kind:
    | 'network'
    | 'lost'
    | 'empty'
    | 'graphql'
    | 'refusal'
    | 'unauthorised'
    | 'altered'
    | 'foreign';
  message?: string;
  errorCode?: string;
  times: number;
} & AnswerChange;

/** How an answer leaves in a form that this schema doesn't allow, and another server may give. */
export type AnswerChange = {
  /** New values by their place in the whole answer: `{ 'data.payments.payments.*.amount': null }`. */
  changes?: Record<string, unknown>;
  /** The whole answer. */
  answer?: unknown;
  status?: number;
  headers?: Record<string, string>;
};

/** An answer that a test keeps back; it can let it go once the app waits for it. */
export type HeldAnswer = { field: string; letGo?: () => void };

export type ReceivedRequest = {
  operationName: string;
  field: string;
  variables: Record<string, unknown>;
  headers: Record<string, string>;
};

/** What the app sent to a collector: its path below /collect and its body. */
export type CollectedItem = { collector: string; body: unknown };

/** All that one browser context sees: the company's data, and what a test asked of the sandbox. */
export type World = WorldData & {
  scenario: string;
  now: () => Date;
  sessions: Map<string, SessionRecord>;
  codes: CodeRecord[];
  messages: MessageRecord[];
  pushTokens: PushTokenRecord[];
  files: Map<string, FileRecord>;
  /** What links to a merchant's page ask for, by the text that stands for it in the address. */
  requestedAmounts: Map<string, { merchantId: string; amount: number }>;
  failures: ForcedFailure[];
  heldAnswers: HeldAnswer[];
  remoteConfig: Record<string, unknown>;
  deviceAnswers: Record<string, unknown>;
  collected: CollectedItem[];
  requests: ReceivedRequest[];
};

export function createWorld(scenario: string, data: WorldData, now: () => Date): World {
  return {
    ...data,
    scenario,
    now,
    sessions: new Map(),
    codes: [],
    messages: [],
    pushTokens: [],
    files: new Map(),
    requestedAmounts: new Map(),
    failures: [],
    heldAnswers: [],
    remoteConfig: { ...SERVED_REMOTE_CONFIG },
    deviceAnswers: {},
    collected: [],
    requests: [],
  };
}
