import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/CardShimmer';

type Parts = { children: ReactNode };

type SettingsItemCardProps = Parts & { testID?: string; isLoading?: boolean };

/** One subject of a settings screen. */
export function SettingsItemCard({ testID, isLoading = false, children }: SettingsItemCardProps) {
  return (
    <View margin={[1, 0]} testID={testID}>
      {isLoading ? (
        <CardShimmer height={238} style={{ width: '100%' }} />
      ) : (
        <View padding={2} backgroundColor="background.300" style={{ borderRadius: 8 }}>
          {children}
        </View>
      )}
    </View>
  );
}

function Title({ children }: Parts) {
  return (
    <View flexDirection="row" gap={1.5} margin={[0, 0, 0, -2]}>
      <View width={0.5} backgroundColor="primary.900" />
      <Text weight="bold" accessibilityRole="header">
        {children}
      </Text>
    </View>
  );
}

function Content({ children }: Parts) {
  return <View padding={[1.5, 0]}>{children}</View>;
}

function Footer({ children }: Parts) {
  return <View padding={[1, 0]}>{children}</View>;
}

SettingsItemCard.Title = Title;
SettingsItemCard.Content = Content;
SettingsItemCard.Footer = Footer;
