/** What answers say of their request, beside what it was for. */
export const DONE = { code: '200', success: true };

/** A refusal; where the answer is a union, with the name of the type that refuses. */
export const decline = (message: string, __typename?: string) => ({
  __typename,
  code: '400',
  success: false,
  message,
});
