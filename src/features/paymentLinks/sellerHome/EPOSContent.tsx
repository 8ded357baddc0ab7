/*
 * Shows one of three bodies on a seller's home. The activation status comes from the user's role
 * and the switch from the parent; `chooseSellerHome` weighs them.
 */
import { useUserRole } from '#/core/gates/useUserRole';
import { PaymentLinksList } from '#/features/paymentLinks/list/PaymentLinksList';
import { View } from '#/quarl/old/View';
import { AccountNotActivatedScreen } from './AccountNotActivatedScreen';
import { chooseSellerHome } from './chooseSellerHome';
import { PaymentLinksDisabled } from './PaymentLinksDisabled';

/** The home of people who only sell: their shop's payment links, or why there are none. */
export function EPOSContent({ areLinksDisabled }: { areLinksDisabled: boolean }) {
  const { merchantActivationStatus } = useUserRole();
  // Disabled links win over the status, so a merchant under review whose links are disabled sees
  // the disabled notice.
  const body = chooseSellerHome(merchantActivationStatus, areLinksDisabled);

  return (
    <View flex={1} backgroundColor="background.100" testID="epos-home-content">
      {body === 'disabled' && <PaymentLinksDisabled />}
      {body === 'notActivated' && <AccountNotActivatedScreen />}
      {body === 'links' && <PaymentLinksList />}
    </View>
  );
}
