import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useDocumentUploadBottomsheet } from './DocumentUploadBottomSheet';
import { FileUpload, type FileUploadProps } from './FileUpload';
import type { PickedDocument } from './useDocumentPicker';

type DocumentSlotProps = Omit<FileUploadProps, 'onClick'> & {
  /** The sheet has been asked for. */
  onOpen?: () => void;
  onFileSelect: (document: PickedDocument) => void;
  /** A choice failed, and the user has been told why. */
  onError?: () => void;
};

/** A document's place in a form, together with the sheet in which it is chosen. */
export function DocumentSlot({ onOpen, onFileSelect, onError, ...fileUpload }: DocumentSlotProps) {
  const { open, close } = useDocumentUploadBottomsheet();
  const showFailure = useFailureSnackbar();

  const openSheet = () => {
    open({
      onFileSelect: (document) => {
        close();
        onFileSelect(document);
      },
      onError: ({ message }) => {
        close();
        onError?.();
        showFailure(message);
      },
    });
    onOpen?.();
  };

  return <FileUpload {...fileUpload} onClick={openSheet} />;
}
