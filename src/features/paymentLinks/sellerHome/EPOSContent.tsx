import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { useUserRole } from '#/core/gates/useUserRole';
import { PaymentLinksList } from '#/features/paymentLinks/list/PaymentLinksList';
import { View } from '#/quarl/old/View';
import { AccountNotActivatedScreen } from './AccountNotActivatedScreen';
import { chooseSellerHome } from './chooseSellerHome';
import { PaymentLinksDisabled } from './PaymentLinksDisabled';

interface EPOSContentProps {
  header: ReactNode;
  areLinksDisabled: boolean;
}

/** The home of people who only sell: their shop's payment links, or why there are none. */
export function EPOSContent({ header, areLinksDisabled }: EPOSContentProps) {
  const { height } = useWindowDimensions();
  const { merchantActivationStatus } = useUserRole();
  const body = chooseSellerHome(merchantActivationStatus, areLinksDisabled);

  return (
    <View flex={1} backgroundColor="background.100" testID="epos-home-content">
      <View minHeight={`${height / 8}px`} justifyContent="center" backgroundColor="dark.900">
        {header}
      </View>
      {body === 'disabled' && <PaymentLinksDisabled />}
      {body === 'notActivated' && <AccountNotActivatedScreen />}
      {body === 'links' && <PaymentLinksList />}
    </View>
  );
}
