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
  /** True after a lost answer: a code may have been sent, used up, or replaced by a newer one. */
  const [isDoubtful, setIsDoubtful] = useState(false);

  function describeUnsent(isSending: boolean) {
    if (isSending) return t('otp.sending');
    return t(isDoubtful ? 'otp.mayBeSent' : 'otp.notSent');
  }

  return {
    entry,
    token,

    /** The text about the code, which only says that it was sent once that is true. */
    describe: (sentText: string, isSending: boolean) =>
      isSent ? sentText : describeUnsent(isSending),

    /** Call this when a new code was sent. Without a new token the former one stays valid. */
    handleSent(newToken?: string | null) {
      token.current = newToken ?? token.current;
      setIsDoubtful(false);
      entry.restart();
      setIsSent(true);
    },

    /**
     * Call this when sending failed. The last code stays valid, unless only the answer was lost.
     */
    handleNotSent({ end }: CodeFailure, reason: string) {
      if (end === 'UNKNOWN') setIsDoubtful(true);
      entry.refuse({ message: reason });
    },

    /** Call this when the code was refused. */
    refuse(failure: CodeFailure) {
      if (failure.end === 'UNKNOWN') setIsDoubtful(true);
      if (failure.end === 'UNKNOWN' || isDoubtful) entry.refuseText(t('otp.mayBeUsedUp'));
      else entry.refuse(failure);
    },
  };
}

export type SentCode = ReturnType<typeof useSentCode>;
