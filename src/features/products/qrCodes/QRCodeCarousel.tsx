/*
 * Lays the pictures side by side in a horizontal list that stops at each page, with a dot per code
 * below and a button for the full list after the last one. Page width follows from the window and
 * page height from the measured list. Scrolling turns the offset into a position in pages, from
 * which `findCurrentPage` picks the dot to light. The caller must pass at least one code, since
 * the current page is capped at `codes.length - 1`.
 */
import { useState } from 'react';
import {
  FlatList,
  Image,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { os } from '#/platform/os';
import { ArrowRight } from '#/quarl/icons/ArrowRight';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { FLOATING_SHADOW } from '#/quarl/themes';
import { testId } from '#/shared/theme/testIds';
import { findCurrentPage } from './carouselPage';

/**
 * Padding inside each page, so the picture gets what is left: in a window 390 wide, a page is 350
 * and its picture 334.
 */
const GAP = 16;
/** What shows of the next code. */
const GLIMPSE = 40;
/** No picture is higher than this many times its width, so that the dots stay near it. */
const TALLEST = 1.6;

type QRCodeCarouselProps = {
  codes: readonly { id: string; imageURL: string; description: string | null }[];
  onViewAll: () => void;
};

/** Shows the pictures of the codes, one a page, for the customer's phone to scan. */
export function QRCodeCarousel({ codes, onViewAll }: QRCodeCarouselProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  // Zero until the list's `onLayout` reports its height, which the pages and the footer then take
  // over.
  const [height, setHeight] = useState(0);
  const [currentPage, setCurrentPage] = useState(0);
  // Page width, snap interval and the divisor in `handleScroll` must be this same number, or the
  // dots drift away from the pages.
  const pageWidth = width - GLIMPSE;

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / pageWidth;
    // The updater form matters: about halfway, `findCurrentPage` answers with the page it is
    // given, which must be the latest. The footer lets the list scroll past the last code, so with
    // two codes a position of 2 is cut to page 1.
    setCurrentPage((page) => Math.min(findCurrentPage(position, page), codes.length - 1));
  };

  return (
    <View
      flex={1}
      justifyContent="center"
      gap={2}
      padding={[2, 0, 3]}
      backgroundColor="background.400"
    >
      <FlatList
        horizontal
        data={codes}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { imageURL, description } }) => (
          <View width={`${pageWidth}px`} height={`${height}px`} padding={[0, 0, 0, `${GAP}px`]}>
            <Image
              source={{ uri: imageURL }}
              accessibilityLabel={[t('products.qrCodeTitle'), description]
                .filter(Boolean)
                .join(': ')}
              // A code that is cut can't be read.
              resizeMode="contain"
              style={styles.picture}
            />
          </View>
        )}
        ListFooterComponent={
          <View height={`${height}px`} justifyContent="center" padding={[0, 4]}>
            <Button
              variant="tertiary"
              size="large"
              icon={ArrowRight}
              iconAlign="right"
              onClick={onViewAll}
              testID={testId('qr-codes-view-all')}
            >
              {t('qrCodes.viewAll')}
            </Button>
          </View>
        }
        // Phones go by the interval, browsers by where each page begins.
        pagingEnabled
        snapToInterval={pageWidth}
        snapToAlignment="start"
        decelerationRate={os === 'android' ? 0.98 : 0}
        bounces={false}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        style={{ maxHeight: (pageWidth - GAP) * TALLEST }}
        initialNumToRender={2}
        maxToRenderPerBatch={3}
        testID={testId('qr-codes-carousel')}
      />
      <View flexDirection="row" justifyContent="center" gap={1} aria-hidden>
        {codes.map(({ id }, page) => (
          <View
            key={id}
            width={1}
            height={1}
            backgroundColor={page === currentPage ? 'primary.900' : 'shade.930'}
            style={styles.dot}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    flex: 1,
    borderRadius: 4,
    backgroundColor: 'white',
    boxShadow: FLOATING_SHADOW,
  },
  dot: { borderRadius: 4 },
});
