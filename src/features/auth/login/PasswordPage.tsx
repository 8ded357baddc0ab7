import type { ComponentProps, ReactNode } from 'react';
import type { Tracker } from '#/core/analytics/createTracker';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { PasswordStep } from '#/features/auth/components/PasswordStep';
import type { JudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { testId } from '#/shared/theme/testIds';

type PasswordPageProps = {
  heading: string;
  subtitle: ReactNode;
  password: JudgedEntry;
  buttonText: string;
  isBusy: boolean;
  /** Called with a password that the server may accept. */
  onSubmit: (password: string) => void;
  blockModal?: ComponentProps<typeof LoginBlockModal>;
  track: Tracker;
  /** Other ways to sign in, shown between the field and the button. */
  children: ReactNode;
};

/** A login step that asks for the account's password. */
export function PasswordPage(props: PasswordPageProps) {
  const { heading, subtitle, password, buttonText, blockModal, track, children } = props;
  return (
    <AuthBase>
      <AuthBase.Heading>{heading}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>{subtitle}</AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <PasswordStep
          entry={password}
          isBusy={props.isBusy}
          onPress={() => track('Login Password', 'Entered')}
          onSubmit={props.onSubmit}
          button={{ children: buttonText, testID: testId('login-button') }}
        >
          {children}
        </PasswordStep>
      </AuthBase.Body>
      {blockModal && <LoginBlockModal {...blockModal} />}
    </AuthBase>
  );
}
