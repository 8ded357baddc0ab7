import { useTranslation } from '#/i18n/i18n';
import type { FileSource } from '#/platform/files/filePicker';
import { Caption } from '#/quarl/Caption';
import { Camera } from '#/quarl/icons/Camera';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { File } from '#/quarl/icons/File';
import { Gallery } from '#/quarl/icons/Gallery';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import { DocumentUploadBottomSheetListItem } from './DocumentUploadBottomSheetListItem';

const SOURCES = [
  { source: 'camera', icon: Camera, title: 'activation.openCamera', id: 'camera' },
  { source: 'gallery', icon: Gallery, title: 'activation.chooseFromGallery', id: 'gallery' },
  { source: 'files', icon: File, title: 'activation.uploadFile', id: 'documents' },
] as const;

type DocumentSourceSheetProps = {
  visible: boolean;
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
  return (
    <Modal variant="bottomsheet" visible={visible} onBackdropClick={onBackdropClick}>
      <Modal.Header>
        <View padding={[0, 3, 1.5]}>
          <Caption>{t('activation.documentUploadBottomsheetHeader')}</Caption>
        </View>
      </Modal.Header>
      <View padding={[1, 0, 2]}>
        {SOURCES.map(({ source, icon, title, id }) => (
          <DocumentUploadBottomSheetListItem
            key={source}
            title={t(title)}
            iconLeft={icon}
            iconRight={ChevronRight}
            onClick={() => onChoose(source)}
            testID={testId(`upload-from-${id}-option`)}
          />
        ))}
      </View>
    </Modal>
  );
}
