import { useEffect, useRef, useState } from 'react';
import type { TextInputRef } from '#/quarl/old/TextInput';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

type Refusal = { message: string; answer?: object };

/**
 * A code, password or number that only the server can judge, for an `EntryStep`. What it says
 * against the entry stands at the field, and the field has the focus again, to be corrected.
 */
export function useJudgedEntry(firstValue = '') {
  const showFailure = useFailureSnackbar();
  const field = useRef<TextInputRef>(null);
  const isComingBack = useRef(false);
  const [value, setValue] = useState(firstValue);
  const [errorText, setErrorText] = useState('');
  const [turns, setTurns] = useState(0);

  // While something was sent, the field was closed and couldn't take the focus.
  useEffect(() => {
    if (turns === 0) return;
    isComingBack.current = true;
    field.current?.focus();
  }, [turns]);

  /** It is the user's turn again. */
  const giveBack = () => setTurns((count) => count + 1);

  function change(text: string) {
    setValue(text);
    setErrorText('');
  }

  function refuse({ message, answer }: Refusal) {
    if (answer) setErrorText(message);
    else showFailure(message);
    giveBack();
  }

  return {
    value,
    /** What stood here doesn't count any more. */
    restart() {
      change('');
      giveBack();
    },
    clearError: () => setErrorText(''),
    /** For a failed request. Only an answer speaks of the entry. */
    refuse,
    refuseText: (message: string) => refuse({ message, answer: {} }),
    fieldProps: {
      ref: field,
      errorText,
      onChange: change,
      onFocus() {
        if (!isComingBack.current) setErrorText('');
        isComingBack.current = false;
      },
      onBlur() {
        isComingBack.current = false;
      },
    },
  };
}

export type JudgedEntry = ReturnType<typeof useJudgedEntry>;
