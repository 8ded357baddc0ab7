import { FieldPlaceholder } from '#/shared/components/placeholders/FormPlaceholder';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { PICTURE_SIZE } from './AadhaarCaptchaStep';

/** Holds the place of the captcha step until it is known that the Aadhaar service answers. */
export function AadhaarPlaceholder() {
  return (
    <>
      <FieldPlaceholder />
      <Shimmer {...PICTURE_SIZE} />
      <FieldPlaceholder />
      <FieldPlaceholder />
      <FieldPlaceholder />
    </>
  );
}
