/*
 * Shows the id and the secret of an API key in full, each with a button that copies it, and a
 * disclaimer below. The card keeps no state: both texts come in as props and go from there to the
 * screen or, on a tap, to the clipboard.
 */
import { useTranslation } from '#/i18n/i18n';
import { hapticVibrate } from '#/platform/device/haptics';
import { copyText } from '#/platform/otherApps/clipboard';
import { Copy } from '#/quarl/icons/Copy';
import { Info } from '#/quarl/icons/Info';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { testId } from '#/shared/theme/testIds';

type DetailProps = { label: string; value: string; copyTestID: string };

/**
 * The phone vibrates only once the text has been copied; a copy that fails is passed over without
 * a sign. The label is part of the button's accessibility label, so that a screen reader can tell
 * the two copy buttons apart.
 */
function Detail({ label, value, copyTestID }: DetailProps) {
  const { t } = useTranslation();
  return (
    <>
      <View flexDirection="row" alignItems="center" gap={1}>
        <View flex={1}>
          <Text size="xsmall" color="shade.960">
            {label}
          </Text>
          <Text color="shade.980">{value}</Text>
        </View>
        <Button
          variant="tertiary"
          icon={Copy}
          accessibilityLabel={`${t('settingsV2.copy')} ${label}`}
          onClick={() => copyText(value).then(hapticVibrate, () => {})}
          testID={copyTestID}
        />
      </View>
      <Divider color="shade.920" />
    </>
  );
}

/**
 * Both texts are required, while a record in `newKey.ts` may lack them, so a caller has to make
 * sure of the secret first.
 */
export function NewApiKeyCard({ id, secret }: { id: string; secret: string }) {
  const { t } = useTranslation();
  return (
    <Card gap={1.5}>
      <Detail
        label={t('paymentGateway.apiKeyDetailsModalKeyIdLabel')}
        value={id}
        copyTestID={testId('api-key-id-icon')}
      />
      <Detail
        label={t('paymentGateway.apiKeyDetailsModalKeySecretLabel')}
        value={secret}
        copyTestID={testId('api-key-secret-icon')}
      />
      <View flexDirection="row" alignItems="center" gap={1}>
        <Info size="small" fill="shade.960" />
        <Text size="xsmall" color="shade.960" style={{ flex: 1 }}>
          {t('paymentGateway.apiKeyDetailsModalDisclaimer')}
        </Text>
      </View>
    </Card>
  );
}
