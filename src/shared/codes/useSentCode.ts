import { useRef, useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';

export type CodeFailure = { end: 'NOT_DONE' | 'UNKNOWN'; message: string; answer?: object };

/**
 * A one-time code on its way to the user. `firstToken` is what the server knows it by; a screen
 * that has the first code sent by itself leaves it out.
 */
export function useSentCode(firstToken?: string) {
  const { t } = useTranslation();
  const entry = useJudgedEntry();
  const token = useRef(firstToken ?? '');
  const [isSent, setIsSent] = useState(firstToken !== undefined);
  /** After a lost answer the code may have counted already, or another one have taken its place. */
  const isDoubtful = useRef(false);

  return {
    entry,
    token,

    /** What a page says of the code. Before one is sent, that isn't said. */
    describe: (sentText: string, isSending: boolean) =>
      isSent ? sentText : t(isSending ? 'otp.sending' : 'otp.notSent'),

    /** Another code is on its way. One without a token leaves the last one in force. */
    handleSent(newToken?: string | null) {
      token.current = newToken ?? token.current;
      isDoubtful.current = false;
      entry.restart();
      setIsSent(true);
    },

    /** The last code stays in force, unless only the answer was lost. */
    handleNotSent({ end }: CodeFailure, reason: string) {
      if (end === 'UNKNOWN') isDoubtful.current = true;
      entry.refuse({ message: reason });
    },

    /** Tells why the code didn't count. */
    refuse(failure: CodeFailure) {
      if (failure.end === 'UNKNOWN') isDoubtful.current = true;
      if (isDoubtful.current) entry.refuseText(t('otp.mayBeUsedUp'));
      else entry.refuse(failure);
    },
  };
}

export type SentCode = ReturnType<typeof useSentCode>;
