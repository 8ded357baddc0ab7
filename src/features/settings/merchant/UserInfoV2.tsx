/*
 * Draws the first card of the settings' second version: the logo with name and role, then the
 * contact details, and the merchant id under a divider. Two sources fill it separately. The id
 * comes from the store and can show at once, while name, role and contacts wait for the record and
 * have shimmers or nothing in their place. When the record can't be loaded the merchant is an
 * empty object, so the card shows dashes instead of loading for ever.
 */
import { StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { capitalize } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Copy } from '#/quarl/icons/Copy';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Mail } from '#/quarl/icons/Mail';
import { Phone } from '#/quarl/icons/Phone';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { Divider } from '#/shared/components/rows/Divider';
import { testId } from '#/shared/theme/testIds';
import { EmailUpdateButtonV2 } from './EmailUpdateButtonV2';
import { MerchantLogo } from './MerchantLogo';
import { SwitchMerchantButton } from './SwitchMerchantButton';
import { useMerchantDetails } from './useMerchantDetails';

const screen = AppScreenNames.SETTINGS_V2;
/** A button's label, and not its unseen edge, ends where the rest of the card does. */
const BUTTON_AT_END = [0, '-15px', 0, 0] as const;

/**
 * The icon is renamed with a capital because JSX takes a lower-case tag for a built-in element.
 * The row fills the width that is left, and its text may shrink, so a long address wraps and
 * doesn't push out the button beside it.
 */
function ContactDetails({ icon: Icon, content }: { icon: OldIcon; content: string }) {
  return (
    <View flex={1} flexDirection="row" alignItems="center" gap={1.5} minHeight={4.5}>
      <Icon size="small" fill="shade.980" />
      <Text size="small" style={styles.breakable}>
        {content}
      </Text>
    </View>
  );
}

/** The merchant's name and the user's role and e-mail address, above the settings. */
export function UserInfoV2() {
  const { t } = useTranslation();
  // The switch button below hangs on merchantId alone, so a user can leave a merchant whose record
  // is missing.
  const { merchantId, merchant, copyMerchantId } = useMerchantDetails(screen);
  // Any step of these may be missing. The two then differ: a merchant without a phone number has
  // no row for it, while the e-mail row stays and shows '-'.
  const email = merchant?.contactPerson?.email?.value;
  const phone = merchant?.contactPerson?.phone?.value?.number;

  // The button for changing the address needs both an address and the role 'OWNER'; an admin sees
  // the address only. In the last row, the view around the copy button grows over the free width
  // and so pushes that button to the end, whatever the length of the id.
  return (
    <Card gap={1.5}>
      <View flexDirection="row" alignItems="center" gap={2}>
        <MerchantLogo merchant={merchant} />
        {merchant ? (
          <View flex={1}>
            <Text size="xlarge" weight="bold" maxLines={1}>
              {merchant.name?.registered}
            </Text>
            <Text size="small" color="shade.960" maxLines={1}>
              {capitalize(merchant.role ?? '-')}
            </Text>
          </View>
        ) : (
          <Shimmer width={80} height={20} />
        )}
      </View>
      {merchant && (
        <View>
          {phone && <ContactDetails icon={Phone} content={phone} />}
          <View flexDirection="row" alignItems="center" margin={BUTTON_AT_END}>
            <ContactDetails icon={Mail} content={email || '-'} />
            {email && merchant.role === 'OWNER' && <EmailUpdateButtonV2 />}
          </View>
        </View>
      )}
      <Divider color="shade.920" />
      <View flexDirection="row" alignItems="center" minHeight={4.5} margin={BUTTON_AT_END}>
        {merchantId ? (
          <>
            <Text size="small" color="shade.970" style={styles.breakable}>
              {t('settingsV2.merchantId')}
              <Text color="shade.960">{merchantId}</Text>
            </Text>
            <SwitchMerchantButton screen={screen} testID={testId('merchant-switch-button')} />
            <View alignItems="flex-end" style={styles.rest}>
              <Button
                variant="tertiary"
                size="small"
                icon={Copy}
                onClick={copyMerchantId}
                testID={testId('user-info-copy-button')}
              >
                {t('settingsV2.copy')}
              </Button>
            </View>
          </>
        ) : (
          <Shimmer width={100} height={10} />
        )}
      </View>
    </Card>
  );
}

/** Long e-mail addresses are broken anywhere, to leave room for the button beside them. */
const styles = StyleSheet.create({
  breakable: { flexShrink: 1, minWidth: 0 },
  rest: { flexGrow: 1 },
});
