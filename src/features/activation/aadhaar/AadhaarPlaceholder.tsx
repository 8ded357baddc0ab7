import { useWindowDimensions } from 'react-native';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { PICTURE_SIZE } from './AadhaarCaptchaStep';

const PAGE_EDGES = 48;
const FIELD_HEIGHT = 72;

/** Holds the place of the captcha step until it is known that the Aadhaar service answers. */
export function AadhaarPlaceholder() {
  const { width } = useWindowDimensions();
  const field = { width: width - PAGE_EDGES, height: FIELD_HEIGHT };
  return (
    <>
      <Shimmer {...field} />
      <Shimmer {...PICTURE_SIZE} />
      <Shimmer {...field} />
      <Shimmer {...field} />
      <Shimmer {...field} />
    </>
  );
}
