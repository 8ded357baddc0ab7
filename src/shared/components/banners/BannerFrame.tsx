/*
 * Lays out an icon and a column of content in a bordered row. Callers choose the colours and the
 * content; padding, border and radius are the same for all of them.
 */
import type { OldIcon, OldIconProps } from '#/quarl/icons/drawIcon';
import { View, type ViewProps } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type BannerFrameProps = Pick<ViewProps, 'backgroundColor' | 'gap' | 'testID' | 'children'> & {
  icon: OldIcon;
  iconColor: OldIconProps['fill'];
  iconSize?: OldIconProps['size'];
};

/** What every banner stands in: its icon beside its first line. */
export function BannerFrame({
  icon: Icon,
  iconColor,
  iconSize = 'small',
  gap = 1,
  children,
  ...rest
}: BannerFrameProps) {
  // The border keeps this shade for every variant; the background reaches the outer View through
  // the rest props.
  const borderColor = getColor(useTheme(), 'shade.930');
  return (
    <View
      {...rest}
      flexDirection="row"
      gap={gap}
      padding={1.5}
      style={{ borderWidth: 1, borderRadius: 2, borderColor }}
    >
      <View padding={[0.25, 0, 0]}>
        <Icon size={iconSize} fill={iconColor} />
      </View>
      <View flex={1}>{children}</View>
    </View>
  );
}
