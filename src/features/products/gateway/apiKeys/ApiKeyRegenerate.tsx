/*
 * Shows a merchant's API keys: the first in a card under one header, any others in cards under a
 * second. It sorts nothing, so the caller must pass the keys newest first, the order `listApiKeys`
 * gives them. Each card turns one key into rows of label and value, with its dates formatted on
 * the way.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getApiKeyCreateAtDisplayDateFormat } from '#/core/formats/dates';
import type { ApiKey } from '#/features/products/gateway/listApiKeys';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/**
 * A missing value becomes an empty text, so the label still shows. Only the value may shrink:
 * `minWidth: 0` lets a long one give way inside the row instead of pushing the label out.
 */
function Fact({ label, value = '', isMain }: { label: string; value?: string; isMain?: boolean }) {
  const color = isMain ? 'shade.980' : 'shade.960';
  return (
    <View flexDirection="row" justifyContent="space-between" gap={2}>
      <Text size="small" color={color} style={{ flexShrink: 0 }}>
        {label}
      </Text>
      <Text size="small" color={color} align="right" style={{ flexShrink: 1, minWidth: 0 }}>
        {value}
      </Text>
    </View>
  );
}

/**
 * Partial, because an empty list leaves `newest` undefined, and spreading that passes no props at
 * all.
 */
function ApiKeyDetailsCard({ id, createdAt, expiredAt }: Partial<ApiKey>) {
  const { t } = useTranslation();
  return (
    <Card gap={1}>
      <Fact isMain label={t('paymentGateway.keyId')} value={id} />
      <Fact
        label={t('paymentGateway.createdAt')}
        value={getApiKeyCreateAtDisplayDateFormat(createdAt)}
      />
      <Fact
        label={t('paymentGateway.expiredAt')}
        value={getApiKeyCreateAtDisplayDateFormat(expiredAt)}
      />
    </Card>
  );
}

/** The key in use, and those before it. */
export function ApiKeyRegenerate({ apiKeys }: { apiKeys: readonly ApiKey[] }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Position alone decides: of [c, b, a], c is the new key and b and a are the old ones. With a
  // single key `older` is empty and its header is left out.
  const [newest, ...older] = apiKeys;
  return (
    <PageScrollView style={{ backgroundColor: getColor(useTheme(), 'background.400') }}>
      <View padding={[0, 2, `${bottom + 24}px`]}>
        <Section.Header>{t('paymentGateway.newApi')}</Section.Header>
        <ApiKeyDetailsCard {...newest} />
        {older.length > 0 && <Section.Header>{t('paymentGateway.oldApi')}</Section.Header>}
        <View gap={1}>
          {older.map((apiKey) => (
            <ApiKeyDetailsCard key={apiKey.id} {...apiKey} />
          ))}
        </View>
      </View>
    </PageScrollView>
  );
}
