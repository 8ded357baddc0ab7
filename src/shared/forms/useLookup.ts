import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { useEffect, useEffectEvent, useState } from 'react';
import { withTimeLimit } from '#/core/timeLimit';

const PATIENCE_MS = 10_000;

type Outcome<Answer> =
  | { status: 'found'; answer: Answer }
  /** With the error's message, if there was one. */
  | { status: 'refused' | 'lost'; message?: string };
type Lookup<Answer> = { text: string } & (Outcome<Answer> | { status: 'asking' });

export type LookupOptions<Answer> = {
  /**
   * Resolves with nothing if the server doesn't know the text; an error from the server means the
   * same.
   */
  ask: (text: string) => Promise<Answer | null | undefined>;
  onFound?: (answer: Answer) => void;
  onRefused?: (message?: string) => void;
  onLost?: (message?: string) => void;
};

async function getOutcome<Answer>(
  asking: ReturnType<LookupOptions<Answer>['ask']>,
): Promise<Outcome<Answer>> {
  try {
    const answer = await withTimeLimit(asking, PATIENCE_MS);
    return answer ? { status: 'found', answer } : { status: 'refused' };
  } catch (error) {
    const { message } = error as Error;
    return { status: CombinedGraphQLErrors.is(error) ? 'refused' : 'lost', message };
  }
}

/** Asks the server about a text. The answer counts only while `text` is still the one asked about. */
export function useLookup<Answer>(text: string, options: LookupOptions<Answer>) {
  const [lookup, setLookup] = useState<Lookup<Answer>>();
  const current = lookup?.text === text ? lookup : undefined;

  const lookUp = async (asked: string) => {
    setLookup({ text: asked, status: 'asking' });
    const outcome = await getOutcome(options.ask(asked));
    setLookup((latest) =>
      latest?.text === asked && latest.status === 'asking' ? { text: asked, ...outcome } : latest,
    );
  };

  const tellOutcome = useEffectEvent(() => {
    if (current?.status === 'found') options.onFound?.(current.answer);
    if (current?.status === 'refused') options.onRefused?.(current.message);
    if (current?.status === 'lost') options.onLost?.(current.message);
  });
  useEffect(() => tellOutcome(), [lookup]);

  return { lookup: current, lookUp };
}
