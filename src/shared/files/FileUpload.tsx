/*
 * Draws one document's slot in a form, either as a dashed upload button or as a row for the file,
 * with an optional message below. It holds no file itself; the caller's props decide which of the
 * two is shown. The message's id is tied to the pressable part, so that assistive technology can
 * link the two. Choosing and removing are only reported through callbacks.
 */
import { useId } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { tieFieldMessage } from '#/platform/accessibility/fieldMessage';
import { Close } from '#/quarl/icons/Close';
import { Success } from '#/quarl/icons/Success';
import { UploadCloud } from '#/quarl/icons/UploadCloud';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { UploadBar } from './UploadBar';

export type FileUploadProps = {
  title: string;
  /** A file is on its way to the server, or away from it. */
  loading?: boolean;
  /**
   * Dims the slot and blocks its press, whether that would choose a file or remove one.
   */
  disabled?: boolean;
  /** Only tells that there is a file; the title says all that is shown. */
  fileName?: string;
  /**
   * Takes the place of helpText while both are given, and turns the message to the negative
   * colour.
   */
  errorText?: string;
  helpText?: string;
  /**
   * Reachable only while the slot is empty; the row of a held file has no press to choose another,
   * so it must be removed first.
   */
  onClick?: () => void;
  /** Left out while there is nothing to remove. */
  onFileRemoved?: () => void;
};

/** The place of one document in a form. It is as high empty as filled, so that the page stands still. */
export function FileUpload({
  title,
  loading = false,
  disabled = false,
  fileName,
  errorText,
  helpText,
  onClick,
  onFileRemoved,
}: FileUploadProps) {
  const messageId = useId();
  // A page has many of these, which only their messages tell apart.
  const message = tieFieldMessage(messageId, { errorText, helpText });
  // Loading alone is enough for the row, so a file without a name yet still shows its progress.
  // With a fileName, no loading and no error the row also gets the success icon; with an errorText
  // it stays a row but loses the icon. An empty fileName counts as no file.
  return (
    <View gap={0.5}>
      {fileName || loading ? (
        <FileRow
          title={title}
          isLoading={loading}
          isDone={!loading && !errorText}
          isDisabled={disabled}
          message={message}
          onRemove={onFileRemoved}
        />
      ) : (
        <UploadButton title={title} isDisabled={disabled} message={message} onPress={onClick} />
      )}
      {(errorText || helpText) && (
        <Text id={messageId} size="xsmall" color={errorText ? 'negative.900' : 'shade.950'}>
          {errorText || helpText}
        </Text>
      )}
    </View>
  );
}

type UploadButtonProps = {
  title: string;
  isDisabled: boolean;
  /**
   * Accessibility props from tieFieldMessage, spread first so that the component's own props win
   * if both set the same one.
   */
  message: object;
  onPress?: () => void;
};

function UploadButton({ title, isDisabled, message, onPress }: UploadButtonProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  // These colours depend on the current theme, so they can't stand in the static styles below.
  const face = {
    backgroundColor: getColor(theme, 'primary.100'),
    borderColor: getColor(theme, 'primary.700'),
  };
  // onPress is wrapped so that the press event doesn't reach the caller's callback. In the style
  // list later entries win: a disabled button has opacity 0.5 even if the pressed style of 0.7
  // applies too.
  return (
    <Pressable
      {...message}
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.button,
        face,
        pressed && styles.pressed,
        isDisabled && styles.disabled,
        ring,
      ]}
    >
      <UploadCloud size="small" fill="primary.800" />
      <Text size="xsmall" weight="bold" color="primary.800" maxLines={1}>
        {title}
      </Text>
    </Pressable>
  );
}

type FileRowProps = {
  title: string;
  isLoading: boolean;
  /**
   * Not the opposite of isLoading: both are false when an upload has ended with an error.
   */
  isDone: boolean;
  isDisabled: boolean;
  /**
   * Goes on the remove button, the only pressable part of the row, and so is not used when
   * onRemove is missing.
   */
  message: object;
  /**
   * Without it no remove button is drawn. Loading does not disable the button, so a caller that
   * can't remove a file on its way must leave this out.
   */
  onRemove?: () => void;
};

function FileRow({ title, isLoading, isDone, isDisabled, message, onRemove }: FileRowProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  return (
    <View
      backgroundColor="background.200"
      style={[
        styles.row,
        { borderColor: getColor(theme, 'shade.930') },
        isDisabled && styles.disabled,
      ]}
    >
      <View flex={1} flexDirection="row" alignItems="center" gap={1} padding={[0, 1.5]}>
        {isDone && <Success size="small" fill="positive.900" />}
        <View flex={1}>
          <Text size="xsmall" color="shade.980">
            {title}
          </Text>
        </View>
        {onRemove && (
          <Pressable
            {...message}
            accessibilityRole="button"
            accessibilityLabel="Remove file"
            disabled={isDisabled}
            hitSlop={6}
            onPress={() => onRemove()}
            style={[styles.remove, ring]}
            testID={testId('remove-file-button')}
          >
            <Close size="small" fill="shade.800" />
          </Pressable>
        )}
      </View>
      <UploadBar title={title} isLoading={isLoading} />
    </View>
  );
}

/**
 * The button and the row share a minHeight of 48, which keeps the form from jumping when one
 * replaces the other; change them together. The row's hidden overflow clips the bar at its bottom
 * to the rounded corners.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 2,
  },
  row: { minHeight: 48, borderWidth: 1, borderRadius: 4, overflow: 'hidden' },
  /** The button is larger than its icon, and takes no more room. */
  remove: { margin: -8, padding: 8 },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
});
