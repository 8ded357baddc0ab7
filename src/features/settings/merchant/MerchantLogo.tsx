/*
 * Draws the merchant's logo on a dark round ground, with a round shimmer until there is a
 * merchant.
 */
import { StyleSheet, View } from 'react-native';
import { Logo } from '#/features/home/header/Logo';
import { useTranslation } from '#/i18n/i18n';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import type { MerchantDetails } from './useMerchantDetails';

const SIZE = 48;

export function MerchantLogo({ merchant }: { merchant?: MerchantDetails }) {
  const { t } = useTranslation();
  if (!merchant) return <Shimmer width={SIZE} height={SIZE} style={{ borderRadius: SIZE / 2 }} />;
  // Takes the first character of the billing name: 'lotus' gives 'l', shown as 'L'. An empty or
  // missing name has none, so the translated placeholder steps in.
  const [initial = t('home.FallbackLogoPlaceholderText')] = merchant.name?.billing ?? '';
  return (
    <View style={styles.ground}>
      <Logo image={merchant.logo} placeholderText={initial.toUpperCase()} />
    </View>
  );
}

/** The logo is drawn for Home's dark header. */
const styles = StyleSheet.create({ ground: { borderRadius: 50, backgroundColor: '#353C4E' } });
