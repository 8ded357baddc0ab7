/*
 * Shows two entry steps whose content only a server can judge: a one-time code and a phone number.
 * No server is asked; each submit is met with a fixed refusal, so the step's way of showing it can
 * be seen.
 */
import { useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { CodeStep } from '#/shared/codes/CodeStep';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import { useSentCode } from '#/shared/codes/useSentCode';
import { EntryStep } from '#/shared/components/inputs/EntryStep';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { Example } from '../Example';

/**
 * The constants keep 'NOT_DONE' and 'UNKNOWN' as literal types; without as const, end would be any
 * string.
 */
const REFUSAL = { end: 'NOT_DONE', message: 'This OTP is not correct.', answer: {} } as const;
const LOST_ANSWER = { end: 'UNKNOWN', message: '' } as const;

function SentCode() {
  const code = useSentCode('token');
  // Switched by hand through the last button, since no request runs here that would make the step
  // busy. It also disables the resend prompt.
  const [isBusy, setIsBusy] = useState(false);
  return (
    <>
      <CodeStep
        code={code}
        isComplete={(digits) => digits.length === 6}
        isBusy={isBusy}
        onSubmit={() => code.refuse(REFUSAL)}
        field={{ autoFocus: false }}
        button={{ children: 'Login' }}
      >
        <ResendPrompt onClick={() => code.handleSent()} disabled={isBusy} />
      </CodeStep>
      <Button variant="secondary" onClick={() => code.refuse(LOST_ANSWER)}>
        Lose the answer
      </Button>
      <Button variant="secondary" onClick={() => setIsBusy(!isBusy)}>
        {isBusy ? 'Open' : 'Close'}
      </Button>
    </>
  );
}

function Phone() {
  // Two checks in turn: a text that isn't ten characters long is judged invalid by the step's own
  // rule, and a submitted one is refused as the server would do it.
  const number = useJudgedEntry();
  return (
    <EntryStep
      entry={number}
      isValid={(text) => text.length === 10}
      invalidText="Please enter a valid mobile number"
      isBusy={false}
      onSubmit={() => number.refuseText('Several accounts use this number.')}
      field={{ label: 'Mobile Number', type: 'tel', autoFocus: false }}
      button={{ children: 'Send OTP' }}
    />
  );
}

export default function Entries() {
  return (
    <SnackbarProvider>
      <Example title="A one-time code" direction="column">
        <SentCode />
      </Example>
      <Example title="Anything else that only the server can judge" direction="column">
        <Phone />
      </Example>
    </SnackbarProvider>
  );
}
