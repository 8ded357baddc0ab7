/*
 * Gives the lock screens their shared frame: heading, optional subtitle, the user's identity with
 * a link to change it, and then the sign-in step passed as children.
 */
import { type ReactNode, useState } from 'react';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { LogoutModal } from '#/features/auth/session/LogoutModal';
import { Text } from '#/quarl/old/Text';

type LockPageProps = {
  heading: string;
  subtitle?: string;
  /** A text that ends in the user's name; the link after it signs the user out. */
  identity: string;
  children: ReactNode;
};

export function LockPage({ heading, subtitle, identity, children }: LockPageProps) {
  // Pressing the link just opens the modal, and dismissing it returns to the same screen with the
  // children still mounted.
  const [isLeaving, setIsLeaving] = useState(false);
  return (
    <AuthBase>
      <AuthBase.Heading>{heading}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        {subtitle && <Text>{subtitle}</Text>}
        <ChangeableText text={identity} onChange={() => setIsLeaving(true)} />
      </AuthBase.SubTitleContainer>
      {children}
      <LogoutModal visible={isLeaving} onLogoutDismiss={() => setIsLeaving(false)} />
    </AuthBase>
  );
}
