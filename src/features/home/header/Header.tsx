import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { Settings } from '#/quarl/icons/Settings';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header as TitleBar } from '#/shared/components/Header';
import type { ActivationData, MerchantEscalations } from '#/shared/homeWidgets/HomeWidgetProps';

export type HeaderProps = {
  /** Missing until it has loaded. */
  activationData?: ActivationData;
  /** Only for merchants whose activation sets a limit. */
  merchantEscalationData?: MerchantEscalations;
  userRole: UserRolePaymentsEnum;
};

/** Whose shop this is, and the way to the settings. */
export function Header({ activationData }: HeaderProps) {
  const { navigate } = useAppNavigation();
  return (
    <TitleBar
      title={activationData?.name?.billing ?? 'Home'}
      right={
        <Button
          variant="tertiary"
          variantColor="shade"
          icon={Settings}
          accessibilityLabel="Settings"
          onClick={() => navigate(RouteNames.SETTINGS)}
        />
      }
    />
  );
}
