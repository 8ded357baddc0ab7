import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { PaymentLinksList } from '#/features/paymentLinks/list/PaymentLinksList';
import { View } from '#/quarl/old/View';
import { AccountNotActivatedScreen } from './AccountNotActivatedScreen';
import { chooseSellerHome, type SellerHomeFacts } from './chooseSellerHome';
import { EPOSContentContainer } from './EPOSContentContainer';
import { PaymentLinksDisabled } from './PaymentLinksDisabled';

interface EPOSContentProps extends SellerHomeFacts {
  header: () => ReactNode;
  testID?: string;
}

/** The home of people who only sell: their shop's payment links, or why there are none. */
export function EPOSContent({ header, testID = 'epos-home-content', ...facts }: EPOSContentProps) {
  const { height } = useWindowDimensions();
  const body = chooseSellerHome(facts);

  return (
    <EPOSContentContainer flex={1} testID={testID}>
      <View minHeight={`${height / 8}px`} justifyContent="center" backgroundColor="dark.900">
        {header()}
      </View>
      {body === 'disabled' && <PaymentLinksDisabled />}
      {body === 'notActivated' && <AccountNotActivatedScreen />}
      {body === 'links' && (
        <PaymentLinksList isPLV2Compat={Boolean(facts.isPaymentsLinkV2CompatEnabled)} />
      )}
    </EPOSContentContainer>
  );
}
