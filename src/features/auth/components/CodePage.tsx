import type { ComponentProps, ReactNode } from 'react';
import { CodeStep } from '#/shared/codes/CodeStep';
import { AuthBase } from './AuthBase';

type CodePageProps = ComponentProps<typeof CodeStep> & {
  heading: string;
  /** Where the code has gone. */
  subtitle: ReactNode;
};

/** A page of the login or sign-up that waits for a code. */
export function CodePage({ heading, subtitle, ...step }: CodePageProps) {
  return (
    <AuthBase>
      <AuthBase.Heading>{heading}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>{subtitle}</AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <CodeStep {...step} />
      </AuthBase.Body>
    </AuthBase>
  );
}
