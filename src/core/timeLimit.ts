/** Fails if the answer takes longer than the limit; a later answer is ignored. */
export function withTimeLimit<Answer>(answer: Promise<Answer>, limitMs: number): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const timeIsUp = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The answer took too long')), limitMs);
  });
  return Promise.race([answer, timeIsUp]).finally(() => clearTimeout(timer));
}

export const wait = (durationMs: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, durationMs));
