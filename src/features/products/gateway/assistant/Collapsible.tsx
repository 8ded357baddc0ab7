/*
 * Renders foldable blocks: a title row with a chevron that opens and closes the content below it.
 * Two forms share most props and the title style: a plain one under a divider, and a card whose
 * header lies over a picture. Neither holds the open state; Foldable does, starts from
 * defaultExpanded and hands the current value to the header function, which passes it on to the
 * chevron.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Illustration, type IllustrationName } from '#/quarl/Illustration';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { Divider } from '#/shared/components/rows/Divider';
import { Foldable } from '#/shared/components/rows/Foldable';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { Chevron } from './Chevron';

interface CollapsibleProps {
  title: string;
  defaultExpanded?: boolean;
  testID?: string;
  children: ReactNode;
}

/** One question of the guide, with its answer below. */
export function Collapsible({ title, defaultExpanded, testID, children }: CollapsibleProps) {
  return (
    <View>
      <Divider color="shade.920" />
      <Foldable
        isOpenAtFirst={defaultExpanded}
        testID={testID}
        headerStyle={styles.header}
        header={(isOpen) => (
          <>
            <Text size="small" color="shade.960" style={styles.title}>
              {title}
            </Text>
            <Chevron isOpen={isOpen} />
          </>
        )}
      >
        <View style={styles.body}>{children}</View>
      </Foldable>
    </View>
  );
}

/**
 * A banner takes no testID, so passing one is a type error instead of an id that is silently
 * dropped.
 */
type ImageBannerProps = Omit<CollapsibleProps, 'testID'> & {
  subTitle: string;
  image: IllustrationName;
};

/** A part of the guide, headed by a picture. */
function ImageBanner({ title, subTitle, image, defaultExpanded, children }: ImageBannerProps) {
  // Large texts need more room than the picture has.
  const ground = { backgroundColor: getColor(useTheme(), 'primary.200') };
  // The card has no padding of its own, so the banner's ground and picture reach its edges. The
  // picture comes first among the header's children because later ones are painted over it, which
  // puts the texts on top.
  return (
    <Card padding={0} style={styles.card}>
      <Foldable
        isOpenAtFirst={defaultExpanded}
        headerStyle={[styles.banner, ground]}
        header={(isOpen) => (
          <>
            <View style={styles.picture}>
              <Illustration name={image} width="100%" />
            </View>
            <View style={styles.bannerTitle}>
              <Text size="large" weight="bold" style={styles.title}>
                {title}
              </Text>
              <Chevron isOpen={isOpen} size="large" />
            </View>
            <Text size="xsmall" color="shade.970" style={styles.subTitle}>
              {subTitle}
            </Text>
          </>
        )}
      >
        <View style={styles.content}>{children}</View>
      </Foldable>
    </Card>
  );
}

// Callers reach the banner through this property, since ImageBanner itself isn't exported.
Collapsible.ImageBanner = ImageBanner;

/**
 * The picture is positioned absolutely and so adds nothing to the banner's height: minHeight 130
 * or taller texts decide it. title takes the free width, which pushes the chevron to the end of
 * its row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 12,
  },
  title: { flex: 1 },
  body: { paddingBottom: 16 },
  card: { overflow: 'hidden' },
  content: { paddingHorizontal: 16, paddingBottom: 8 },
  banner: { minHeight: 130, justifyContent: 'center', padding: 16, gap: 4 },
  picture: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  bannerTitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // The picture stands at the right.
  subTitle: { paddingRight: 72 },
});
