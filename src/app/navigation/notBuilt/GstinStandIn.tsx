/*
 * Shows the GSTIN with the state of its change, and starts a new change behind two-factor
 * authentication. The status comes from the update hook and the number from Apollo's cache, so the
 * two can arrive at different times.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { MERCHANT_GSTIN_QUERY } from '#/features/accountUpdates/gstin/documents';
import { useGstinUpdate } from '#/features/accountUpdates/gstin/useGstinUpdate';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';

/** Holds the place of the card that shows the merchant's GSTIN and has it changed. */
export function GstinStandIn() {
  const { replace } = useAppNavigation();
  const { merchantId, gstinStatus } = useGstinUpdate();
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  // 'cache-only' sends no request: the number appears once something else has put it into the
  // cache, and until then the row has no value. Without a merchant id the query is skipped, as it
  // would have no `id` to ask for.
  const { data } = useQuery(
    MERCHANT_GSTIN_QUERY,
    merchantId ? { variables: { id: merchantId }, fetchPolicy: 'cache-only' as const } : skipToken,
  );

  // Sends the user to answer questions if the last change needs clarification, and to the ordinary
  // form with any other status.
  const changeGstin = () =>
    startTwoFactorAuth('GSTIN_UPDATE', () =>
      replace(
        gstinStatus === 'NEEDS_CLARIFICATION'
          ? RouteNames.GSTIN_UPDATE_NEEDS_CLARIFICATION
          : RouteNames.GSTIN_UPDATE,
      ),
    );

  // No status means no card, even if the number is cached. The hooks above have to run first.
  if (!gstinStatus) return null;
  return (
    <SettingsItemCard>
      <SettingsItemCard.Title>GST</SettingsItemCard.Title>
      <SettingsItemCard.Content>
        <ItemContainer>
          <SettingsItemCard.ListItem
            title="GSTIN"
            value={data?.merchantById?.business?.gstin?.value}
          />
          <SettingsItemCard.ListItem
            title="Change"
            value={`GSTIN: ${gstinStatus}`}
            showDivider={false}
          />
        </ItemContainer>
      </SettingsItemCard.Content>
      <SettingsItemCard.Footer>
        <Button variant="secondary" size="large" block onClick={changeGstin}>
          Change GSTIN
        </Button>
      </SettingsItemCard.Footer>
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </SettingsItemCard>
  );
}
