import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { Bell } from '#/quarl/icons/Bell';
import { Briefcase } from '#/quarl/icons/Briefcase';
import { DollarSign } from '#/quarl/icons/DollarSign';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { File } from '#/quarl/icons/File';
import { Monitor } from '#/quarl/icons/Monitor';
import { ShoppingCart } from '#/quarl/icons/ShoppingCart';

const SIZE = 24;

/** A white drawing on a disc whose colour changes from one corner to the other. */
function drawBadge(Glyph: OldIcon, from: string, to: string) {
  const gradient = `badge-${from}-${to}`.replaceAll('#', '');
  return function Badge() {
    return (
      <View aria-hidden style={styles.badge}>
        <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
              <Stop offset="0" stopColor={from} />
              <Stop offset="1" stopColor={to} />
            </LinearGradient>
          </Defs>
          <Circle cx={SIZE / 2} cy={SIZE / 2} r={SIZE / 2} fill={`url(#${gradient})`} />
        </Svg>
        <View>
          <Glyph size={13} fill="#FFFFFF" />
        </View>
      </View>
    );
  };
}

export const SettingsGroupIcons = {
  WebsiteAndApp: drawBadge(Monitor, '#01B358', '#008CB1'),
  PaymentAndRefund: drawBadge(DollarSign, '#30C5D8', '#1566F1'),
  Business: drawBadge(Briefcase, '#C592FF', '#2A86F3'),
  Notifications: drawBadge(Bell, '#C592FF', '#1566F1'),
  Checkout: drawBadge(ShoppingCart, '#EC9B26', '#BD7A03'),
  BankAccount: drawBadge(File, '#2A86F3', '#C592FF'),
};

const styles = StyleSheet.create({
  badge: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
