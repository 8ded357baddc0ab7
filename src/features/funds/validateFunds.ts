const LONGEST_AMOUNT = 6;

export type FundsForm = { description: string; amount: string };

function validateAmount(amount: string) {
  if (!amount.trim()) return 'activation.required' as const;
  return amount.trim().length > LONGEST_AMOUNT
    ? ('account.amountExceedingText' as const)
    : undefined;
}

/** The text that says what is wrong with each field; none for a field that is right. */
export function validateFunds({ description, amount }: FundsForm) {
  return {
    description: description.trim() ? undefined : ('activation.required' as const),
    amount: validateAmount(amount),
  };
}
