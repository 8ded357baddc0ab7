type FailureAnswer = { message: string; answer?: object };

/** What went wrong, or `emptyText` when the server refuses without a word. */
export function getFailureText({ message, answer }: FailureAnswer, emptyText: string) {
  const isSilent = answer && !('message' in answer && answer.message);
  return isSilent ? emptyText : message;
}
