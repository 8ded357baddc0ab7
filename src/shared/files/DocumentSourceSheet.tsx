/*
 * Shows a bottom sheet with one row for each place a document can come from, and reports which row
 * was pressed. It keeps no state: the caller decides when it is visible, starts the picking and
 * closes it. A press on a row therefore leaves the sheet standing until the caller sets visible to
 * false.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import type { FileSource } from '#/platform/files/filePicker';
import { Caption } from '#/quarl/Caption';
import { Camera } from '#/quarl/icons/Camera';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { File } from '#/quarl/icons/File';
import { Gallery } from '#/quarl/icons/Gallery';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';

/**
 * The order here is the order on screen. With `as const` the sources stay literal types, which
 * onChoose accepts as FileSource. The id goes only into the test id and may differ from the
 * source: 'files' gives upload-from-documents-option.
 */
const SOURCES = [
  { source: 'camera', icon: Camera, title: 'activation.openCamera', id: 'camera' },
  { source: 'gallery', icon: Gallery, title: 'activation.chooseFromGallery', id: 'gallery' },
  { source: 'files', icon: File, title: 'activation.uploadFile', id: 'documents' },
] as const;

type DocumentSourceSheetProps = {
  visible: boolean;
  /**
   * Called on every press, even while an earlier choice is still under way; the caller must ignore
   * the extra ones.
   */
  onChoose: (source: FileSource) => void;
  onBackdropClick: () => void;
};

/** Asks where a document is to come from. */
export function DocumentSourceSheet({
  visible,
  onChoose,
  onBackdropClick,
}: DocumentSourceSheetProps) {
  const { t } = useTranslation();
  // Called once and shared by the rows, because a hook may not be called inside the map callback.
  const ring = useFocusRing('inside');
  return (
    <Modal variant="bottomsheet" visible={visible} onBackdropClick={onBackdropClick}>
      <Modal.Header>
        <View padding={[0, 3, 1.5]}>
          <Caption>{t('activation.documentUploadBottomsheetHeader')}</Caption>
        </View>
      </Modal.Header>
      <View padding={[1, 0, 2]}>
        {SOURCES.map(({ source, icon: Icon, title, id }) => (
          <Pressable
            key={source}
            accessibilityRole="button"
            onPress={() => onChoose(source)}
            testID={testId(`upload-from-${id}-option`)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed, ring]}
          >
            <Icon size="large" fill="shade.980" />
            <View flex={1}>
              <Text color="shade.980">{t(title)}</Text>
            </View>
            <ChevronRight fill="primary.900" />
          </Pressable>
        ))}
      </View>
    </Modal>
  );
}

/**
 * minHeight rather than a fixed height lets a row grow when a translated title takes more than one
 * line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 24,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.7 },
});
