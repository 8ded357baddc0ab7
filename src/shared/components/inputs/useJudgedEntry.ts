import { useEffect, useRef, useState } from 'react';
import type { TextInputRef } from '#/quarl/old/TextInput';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

type Refusal = { message: string; answer?: object };

/**
 * The state of an `EntryStep` whose text only the server can check, such as a code or password. A
 * refusal is shown at the field, which gets the focus back. `findMistake` tells while somebody types
 * what no server would take.
 */
export function useJudgedEntry(firstValue = '', findMistake = (_text: string) => '') {
  const showFailure = useFailureSnackbar();
  const field = useRef<TextInputRef>(null);
  const isComingBack = useRef(false);
  const [value, setValue] = useState(firstValue);
  const [errorText, setErrorText] = useState('');
  const [turns, setTurns] = useState(0);

  // The field was disabled while the request was sent, and so couldn't take the focus before.
  useEffect(() => {
    if (turns === 0) return;
    isComingBack.current = true;
    field.current?.focus();
  }, [turns]);

  /** Returns the focus to the field. */
  const giveBack = () => setTurns((count) => count + 1);

  function change(text: string) {
    setValue(text);
    setErrorText(findMistake(text));
  }

  function refuse({ message, answer }: Refusal) {
    if (answer) setErrorText(message);
    else showFailure(message);
    giveBack();
  }

  return {
    value,
    /** Empties the field. */
    restart() {
      change('');
      giveBack();
    },
    clearError: () => setErrorText(''),
    /**
     * Shows why a request failed: at the field if the server has refused the text, else in a
     * snackbar.
     */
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
