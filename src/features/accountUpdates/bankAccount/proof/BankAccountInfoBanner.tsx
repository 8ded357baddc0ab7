import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** Reminds the merchant that the account has to belong to the holder of this PAN. */
export function BankAccountInfoBanner({ maskedPan }: { maskedPan: string }) {
  const { t } = useTranslation();
  return (
    <View flexDirection="row" gap={1.5} padding={[1.5, 3]} backgroundColor="neutral.930">
      <Info size="small" fill="neutral.900" />
      <View flex={1}>
        <Text size="xsmall" weight="bold" color="shade.970">
          {constructTranslatedSentence(t('bankAccountUpdate.bannerInfoV2'), [maskedPan])}
        </Text>
      </View>
    </View>
  );
}
