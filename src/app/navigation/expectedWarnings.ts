/**
 * What the navigator warns of in development although it is meant so: the tabs and the first of
 * them are both called "Home", and details get functions from the screen that opens them.
 */
const EXPECTED = [
  /^Found screens with the same name .*\n\nHome, Home > Home\n/,
  /^Non-serializable values .*\n\n\w+ > params\.(refetchPayment\w+|handleBankAccountVerificationFailure) /,
];

if (process.env.NODE_ENV === 'development') {
  const { warn } = console;
  console.warn = (...texts: unknown[]) => {
    if (!EXPECTED.some((warning) => warning.test(String(texts[0])))) warn(...texts);
  };
}
