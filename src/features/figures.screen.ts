/*
 * Checks that amounts on several screens stand beside the right names. Each entry of the table
 * gives parts of server answers, a way to reach the screen and the texts expected there. One loop
 * turns the entries into tests: it lets requests through to the sandbox, lays the given parts over
 * the real answers and then reads the page. The numbers within an entry differ, so two figures
 * that changed places would be noticed.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from '../../tests/screenTest';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

const press = (page: Page, name: string) => page.getByRole('button', { name }).click();
/**
 * Hidden matches are left out before the first is taken, so a row that is in the page but not
 * shown can't be clicked.
 */
const openFirst = (page: Page, rows: RegExp, hasText = '') =>
  page.getByTestId(rows).filter({ hasText, visible: true }).first().click();

async function openPaymentSettings(page: Page) {
  await press(page, 'Settings');
  await page.getByText('Payments and refunds').click();
}

/**
 * Values are in paise: 111_100 is read on the page as ₹1,111.00.
 */
const rupees = (value: number) => ({ value, currency: { code: 'INR', name: 'INDIAN_RUPEE' } });

type Figures = {
  /**
   * Completes the test's title.
   */
  of: string;
  /** What the server answers instead of the sandbox's own figures, by root field. */
  answers: Record<string, unknown>;
  /**
   * Without an address the test goes on from wherever signing in has led.
   */
  address?: string;
  open?: (page: Page) => Promise<void>;
  /** Each name and its figure, as they follow each other. */
  read: string[];
};

/**
 * Some expected figures are calculated by the app. A fee of 23_600 includes 3_600 of tax, which
 * leaves 20_000, read as ₹200.00. For the two weeks, 322900 paise over 7 days is 46128.57 a day,
 * read as ₹461.29, and the rise from 100000 to 322900 is 222.9%.
 */
const all: Figures[] = [
  {
    of: 'the fees of a payment',
    answers: { paymentById: { amount: { fee: 23_600, tax: 3_600 } } },
    address: '/app/payments',
    // Picks a captured payment, then opens the part of its details in which the fees are listed.
    async open(page) {
      await openFirst(page, /payments-item-/, 'Captured');
      await page.getByText('Method, Desc, Notes, and Fees').click();
    },
    read: ['Total Fees₹236.00', 'Kestrane Fees₹200.00', 'GST₹36.00'],
  },
  {
    of: 'what came in',
    answers: {
      paymentOverview: {
        paymentCollected: { count: 11, sum: 111_100 },
        refundProcessed: { count: 22, sum: 222_200 },
        refundProcessing: { count: 33, sum: 333_300 },
        refundFailed: { count: 44, sum: 444_400 },
      },
    },
    address: '/app/payments',
    read: ['Collected Amount₹1,111from 11 captured payments', 'Refunds₹2,222|22'],
  },
  {
    of: 'what went back',
    answers: {
      paymentOverview: {
        refundProcessed: { count: 22, sum: 222_200 },
        refundProcessing: { count: 33, sum: 333_300 },
        refundFailed: { count: 44, sum: 444_400 },
      },
    },
    address: '/app/refunds',
    open: (page) => press(page, 'Refund guide'),
    read: [
      'Refunded₹2,222.00from 22 processed refunds',
      'Processing₹3,333 | from 33 refunds',
      'Failed₹4,444 | from 44 refunds',
    ],
  },
  {
    of: 'credits, balances and limits',
    answers: {
      merchantCreditBalance: {
        balanceDetails: {
          amountCredits: rupees(111_100),
          feeCredits: rupees(222_200),
          refundCredits: rupees(333_300),
        },
      },
      settlementCycle: { accountBalance: rupees(444_400) },
      merchantBankingAccountsBalance: { balances: [{ amount: rupees(555_500) }] },
      merchantById: { domesticLimit: 666_600, internationalLimit: 777_700 },
    },
    open: openPaymentSettings,
    read: [
      'Amount credits₹1,111.00',
      'Fees credits₹2,222.00',
      'Refund credits₹3,333.00',
      'Current balance₹4,444.00',
      'Reserve balance₹5,555.00',
      'Domestic Transaction₹6,666.00',
      'International Transaction₹7,777.00',
    ],
  },
  {
    of: 'a link that is paid in part',
    answers: {
      paymentLinkById: {
        isPartiallyPayable: true,
        status: 'PARTIALLY_PAID',
        amount: { generated: rupees(900_000), paid: rupees(250_000) },
      },
    },
    address: '/app/paymentlinks',
    // The details are opened from the first link in the list, whichever it is, as the overlay
    // supplies its status and amounts: 900_000 becomes ₹9,000.00 and 250_000 becomes ₹2,500.00.
    open: (page) => openFirst(page, /payment-links-item-/),
    read: ['₹9,000.00Partially PaidLink Amount', 'Amount Paid₹2,500.00'],
  },
  {
    of: 'two weeks',
    answers: {
      paymentAnalytics: {
        analytics: [
          { createdAt: '2024-03-05T00:00:00+05:30', value: '100000' },
          { createdAt: '2024-03-12T00:00:00+05:30', value: '322900' },
        ],
      },
    },
    address: '/app/analytics',
    read: ['₹461.29 avg volume of selected 7 days222.9% from previous 7 days'],
  },
  {
    of: 'a settlement that is looked up',
    answers: { settlementById: { amount: { settlement: rupees(1_234_500) } } },
    address: '/app/settlements',
    async open(page) {
      // The id is taken from the text of the first row, so the test doesn't depend on a fixed id
      // in the sandbox's data.
      const id = (
        await page
          .getByTestId(/settlements-item-/)
          .first()
          .innerText()
      ).match(/setl_\w+/);
      await press(page, 'Search');
      // Types into whatever has the focus, so pressing Search must have put it in the search
      // field.
      await page.keyboard.type(id?.[0] ?? '');
      await page.keyboard.press('Enter');
    },
    read: ['Searching for Settlement ID₹12,345.00'],
  },
];

/** The answer with these parts in place of its own. */
function overlay(answer: unknown, parts: unknown): unknown {
  // Anything that isn't an object, null included, replaces the server's value outright.
  if (typeof parts !== 'object' || parts === null) return parts;
  // Where the server gave nothing, the parts are laid over an empty object and so become the whole
  // value.
  const own = (answer ?? {}) as Record<string, unknown>;
  // The list gets the length of the parts, not of the answer: one part laid over three items
  // leaves one item, which keeps the first one's other fields.
  if (Array.isArray(parts)) return parts.map((part, index) => overlay(own[index], part));
  const changed = Object.entries(parts).map(([name, part]) => [name, overlay(own[name], part)]);
  // Fields that the parts don't name keep the server's values, so the screen still gets a full
  // answer.
  return { ...own, ...Object.fromEntries(changed) };
}

for (const { of: subject, answers, address, open, read } of all) {
  test(`each figure stands beside its own name: ${subject}`, async ({ page, sandbox }) => {
    // Page and sandbox start from the same moment. The expected weekly figures depend on it, since
    // the values dated 5 and 12 March have to fall into different weeks.
    await page.clock.install({ time: NOW });
    await sandbox.use('everyday', { startAt: NOW });
    await sandbox.remoteConfig({
      feature_enable_settings_v2: true,
      feature_enable_balance: true,
      feature_enable_credits: true,
      feature_enable_transaction_limits: true,
    });
    // Set up before signing in, so that the first queries pass through it as well.
    await page.route(/graphql$/, async (route) => {
      const response = await route.fetch();
      const { data, ...rest } = await response.json();
      // Only root fields that are present in this response are changed; a query for something else
      // passes with its data as it came.
      const asked = Object.keys(data ?? {}).filter((field) => field in answers);
      const parts = Object.fromEntries(asked.map((field) => [field, answers[field]]));
      // Whatever stands beside data in the response is handed on unchanged.
      await route.fulfill({ response, json: { data: overlay(data, parts), ...rest } });
    });
    await signIn(page);
    if (address) await page.goto(address);
    await open?.(page);
    // The body's text runs on from one element to the next, so a name directly followed by its
    // figure shows that the two belong together. The assertion retries until the text appears or
    // time runs out.
    for (const figure of read) await expect(page.locator('body')).toContainText(figure);
  });
}
