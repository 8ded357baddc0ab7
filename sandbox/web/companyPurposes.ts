/** What one could do on the company's pages, by the part of their address that names them. */
const PURPOSES: Record<string, [purpose: string, title?: string]> = {
  paymentpages: ['create pages on which customers pay, without a website', 'Payment pages'],
  paymentbuttons: ['create a button that takes payments on a website', 'Payment buttons'],
  subscriptions: ['set up payments that customers make again and again'],
  qr_codes: ['see and print all QR codes', 'QR codes'],
  payments: ['see all that is known of this payment'],
  refunds: ['see all that is known of this refund'],
  reports: ['download payments, refunds and settlements'],
  'app-support': ['ask the company for help', 'Support'],
  activation: ['tell of the business and upload its papers'],
  'api-keys': ['name the websites and apps that take payments', 'Website and app details'],
  'website-compliance': ['name the websites and apps that take payments', 'Website and app'],
  webhooks: ['choose what the shop’s own server is told of'],
  team: ['invite colleagues, and choose what each may do'],
  branding: ['choose the colour and logo that customers see while they pay', 'Checkout'],
  business: ['see what the company knows of the business', 'Business details'],
  'customer-support': ['say where customers get help'],
  credits: ['see which payments are free of charge'],
  reminders: ['choose when customers are reminded of a payment link'],
  'capture-refund-settings': ['choose when payments are captured', 'Capture and refunds'],
  'failed-payments-recovery': ['have customers asked to try a failed payment again'],
  'fee-bearer': ['choose who pays the fees, the shop or its customers'],
  'transaction-limits': ['ask for a higher limit'],
  privacy: ['read what the company does with a merchant’s data'],
  terms: ['read what a merchant and the company agree on'],
  'terms-of-use': ['read what a merchant and the company agree on'],
  agreement: ['read what a merchant and the company agree on'],
  about: ['read who the company is'],
  signup: ['create an account'],
  'instant-settlements': ['read how to get the money at once'],
  docs: ['read how payments and settlements work'],
  solutions: ['find answers to what merchants often ask', 'Questions and answers'],
  templates: ['copy a text for the shop’s own website'],
  merge_pdf: ['make one PDF of several', 'Merge PDFs'],
  'kestrane-payments': ['get the latest version of the app', 'Kestrane Payments'],
  apps: ['get the latest version of the app', 'Kestrane Payments'],
};

/** "/app/fee-bearer" becomes "Fee bearer". */
function writeTitle(name: string) {
  // Hyphens and underscores both become spaces, so "fee-bearer" turns into "fee bearer".
  const words = name.replaceAll(/[-_]/g, ' ');
  // Only the first letter of the whole title is raised. "qr_codes" would come out as "Qr codes",
  // so names with capitals further on need a title of their own in the table.
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** What stands on a company page, by its address on the company's site. */
export function describeCompanyPage(address: string) {
  // Leading, trailing and doubled slashes leave empty parts, which are dropped: "/app/fee-bearer/"
  // gives "app" and "fee-bearer".
  const names = address.split('/').filter(Boolean);
  // The first part of the address that the table knows decides, whatever the order of the table.
  // In "/app/payments/pay_1" that is "payments", as "app" is no key. If no part is known, purpose
  // and title both stay undefined, and the caller leaves the purpose out of its sentence.
  const [purpose, title] = PURPOSES[names.find((name) => name in PURPOSES) ?? ''] ?? [];
  // Without a title in the table, the last part of the address supplies it, not the part that
  // matched: "/app/payments/pay_1" has the purpose of "payments" but the title "Pay 1". An address
  // without parts is titled "Home".
  return { purpose, title: title ?? writeTitle(names.at(-1) ?? 'home') };
}
