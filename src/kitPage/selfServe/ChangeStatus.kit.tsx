/*
 * Shows how a merchant's bank account and GSTIN changes stand, as the Account screen of an app
 * frame. The stored merchant id drives it: the outer component waits for the user's details under
 * that id, then mounts the statuses with the id as key. One button there asks the server again,
 * and the other stores the other merchant's id, which starts the same path anew.
 */
import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { useBankAccountUpdateV2 } from '#/features/accountUpdates/bankAccount/useBankAccountUpdateV2';
import { useGstinUpdate } from '#/features/accountUpdates/gstin/useGstinUpdate';
import { USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';

/** The two merchants of the demo user who has two. */
const MERCHANTS = { TeaHouse000001: 'LotusLoom00001', LotusLoom00001: 'TeaHouse000001' };

function Statuses() {
  const [merchantId = '', setMerchantId] = useStorageString('MERCHANT_ID');
  const client = useApolloClient();
  // Both hooks are read alike below. `??` puts `none` only where a status is null or undefined,
  // while `||` also passes over an empty clarification and goes on to the rejection.
  const bank = useBankAccountUpdateV2();
  const gstin = useGstinUpdate();

  // The map points both ways, so two presses lead back: TeaHouse000001 gives LotusLoom00001, which
  // gives TeaHouse000001.
  const switchMerchant = () => setMerchantId(MERCHANTS[merchantId as keyof typeof MERCHANTS]);

  return (
    <View padding={[0, 2]}>
      <Example title={merchantId} direction="column">
        <Text>
          Bank account: {bank.bankAccountStatusLoading ? '...' : (bank.bankAccountStatus ?? 'none')}
        </Text>
        <Text size="xsmall">{bank.clarificationMessage || bank.rejectionMessage}</Text>
        <Text>GSTIN: {gstin.gstinStatusLoading ? '...' : (gstin.gstinStatus ?? 'none')}</Text>
        <Text size="xsmall">{gstin.clarificationMessage || gstin.rejectionMessage}</Text>
        <Button
          size="small"
          onClick={() => reloadQueries(client, ['merchantSelfServeWorkflowStatus'])}
        >
          Ask again
        </Button>
        <Button size="small" variant="secondary" onClick={switchMerchant}>
          Switch merchant
        </Button>
      </Example>
    </View>
  );
}

/** The gates open by the role, which the app has asked for before any of its screens shows. */
function StatusesOfMember() {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const [id] = useStorageString('USER_ID');
  // `skipToken` holds the query back until both ids are there; an empty string counts as missing
  // too.
  const { data } = useQuery(
    USER_DETAILS_QUERY,
    id && merchantId ? { variables: { id, merchantId } } : skipToken,
  );
  // The key remounts the statuses when the merchant changes, so no component state of one merchant
  // carries over to the next.
  return data ? <Statuses key={merchantId} /> : null;
}

export default function ChangeStatus() {
  return (
    <SnackbarProvider>
      <View height={50} margin={[0, -2]}>
        <AppFrame screens={{ Account: StatusesOfMember }} />
      </View>
    </SnackbarProvider>
  );
}
