/** As much of an account number as tells one account from another. */
export function maskAccountNumber(accountNumber: string | null | undefined) {
  return `**${accountNumber ? accountNumber.slice(-3) : '-'}`;
}
