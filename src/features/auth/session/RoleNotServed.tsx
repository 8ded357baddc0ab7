/*
 * Fills the screen with a notice and a single button, which opens the LogoutModal: signing out is
 * the one way on that is offered here. The texts come from the same group as those for a refused
 * login.
 */
import { useState } from 'react';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { LogoutModal } from './LogoutModal';

type RoleNotServedProps = {
  /** Missing for whoever no longer has one at this merchant. */
  role?: UserRolePaymentsEnum | null;
};

/** Tells a signed-in user whose role the app doesn't serve what the login tells others. */
export function RoleNotServed({ role }: RoleNotServedProps) {
  const { t } = useTranslation();
  // Lowered only when the dialog is cancelled; after a confirmation the dialog goes by the session
  // flags instead.
  const [isLeaving, setIsLeaving] = useState(false);
  // Only the owner of a linked account gets a text of their own; a null or missing role falls to
  // the general one.
  const description =
    role === 'LINKED_ACCOUNT_OWNER'
      ? t('loginBlockModal.LinkedAccountOwnerRoleNotSupportedDescription')
      : t('loginBlockModal.RoleNotSupportedDescription');
  return (
    <View flex={1} justifyContent="center" backgroundColor="background.200">
      <EmptyState
        picture="unavailable"
        title={t('loginBlockModal.heading')}
        description={description}
      >
        <Button size="large" onClick={() => setIsLeaving(true)}>
          {t('logout.logoutModalHeading')}
        </Button>
      </EmptyState>
      <LogoutModal visible={isLeaving} onLogoutDismiss={() => setIsLeaving(false)} />
    </View>
  );
}
