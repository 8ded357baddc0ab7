/** Shows only the last three digits, which is enough to tell two accounts apart. */
export function maskAccountNumber(accountNumber: string | null | undefined) {
  return `**${accountNumber ? accountNumber.slice(-3) : '-'}`;
}
