/*
 * Lays out one subject of a settings screen, with its parts hung on the card itself, so that a
 * screen imports one name and composes the rest as children. The card sets the side padding, and
 * the marked lines reckon with it to reach the edge.
 */
import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View, type ViewProps } from '#/quarl/old/View';
import { SettingsItemBanner } from './SettingsItemBanner';
import { SettingsItemCardShimmer } from './SettingsItemCardShimmer';
import { SettingsListItem } from './SettingsListItem';
import { SettingsListItemWithIcon } from './SettingsListItemWithIcon';
import { SettingsSwitch } from './SettingsSwitch';

type SettingsItemCardProps = ViewProps & { isLoading?: boolean };

/** One subject of a settings screen. It spans the page, and has no surface of its own. */
export function SettingsItemCard({
  isLoading = false,
  children,
  ...viewProps
}: SettingsItemCardProps) {
  // While loading, the children aren't rendered at all, so any state they hold is lost when
  // `isLoading` turns true again.
  return (
    <View padding={[1, 2]} {...viewProps}>
      {isLoading ? (
        <SettingsItemCardShimmer height={238} />
      ) : (
        <View padding={[2, 0, 0]}>{children}</View>
      )}
    </View>
  );
}

type TextProps = { children: string };

/** Marks a line by a bar at the edge of the page. */
function MarkedLine({ children }: { children: ReactNode }) {
  // The margin of -2 undoes the card's side padding of 2. Bar and gap then take 0.5 + 1.5 = 2,
  // which brings the text back in line with the content below. A change to one of these numbers
  // needs the others changed too.
  return (
    <View flexDirection="row" gap={1.5} margin={[0, 0, 0, -2]}>
      <View width={0.5} backgroundColor="primary.900" />
      <View flex={1}>{children}</View>
    </View>
  );
}

function Title({ children }: TextProps) {
  return (
    <MarkedLine>
      <Text weight="bold" color="shade.980" accessibilityRole="header">
        {children}
      </Text>
    </MarkedLine>
  );
}

function SubTitle({ children }: TextProps) {
  return (
    <MarkedLine>
      <Text size="small" color="shade.960">
        {children}
      </Text>
    </MarkedLine>
  );
}

function Content(props: ViewProps) {
  return <View padding={[1.5, 0]} {...props} />;
}

function Footer(props: ViewProps) {
  return <View padding={[1, 0]} {...props} />;
}

SettingsItemCard.Title = Title;
SettingsItemCard.SubTitle = SubTitle;
SettingsItemCard.Content = Content;
SettingsItemCard.ListItem = SettingsListItem;
SettingsItemCard.ListItemWithIcon = SettingsListItemWithIcon;
SettingsItemCard.Switch = SettingsSwitch;
SettingsItemCard.Footer = Footer;
SettingsItemCard.Banner = SettingsItemBanner;
