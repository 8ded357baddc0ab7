/*
 * Stacks a bold title over a plain text in the same size, leaving out whichever is empty.
 */
import { Text } from '#/quarl/old/Text';

export function BannerTexts({ title, text }: { title?: string; text?: string }) {
  return (
    <>
      {title && (
        <Text size="xsmall" weight="bold" color="shade.970">
          {title}
        </Text>
      )}
      {text && (
        <Text size="xsmall" color="shade.970">
          {text}
        </Text>
      )}
    </>
  );
}
