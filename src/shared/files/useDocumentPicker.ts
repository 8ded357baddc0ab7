import { useEffect, useRef } from 'react';
import { constructTranslatedSentence } from '#/core/formats/text';
import i18n from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import {
  type CameraFailure,
  type FileKind,
  type FileSource,
  type PickedFile,
  pickFile,
} from '#/platform/files/filePicker';

const MEGABYTE = 1024 * 1024;

const CAMERA_MESSAGES: Record<CameraFailure['code'], TextKey> = {
  camera_unavailable: 'activation.documentUploadCameraNotAvailable',
  permission: 'activation.documentUploadAllowCameraPermissionMsg',
  others: 'activation.documentUploadCameraNotRespondingMsg',
};

export type PickedDocument = PickedFile;

export type DocumentHandlers = {
  onFileSelect: (document: PickedDocument) => void;
  /** The message is one for the user. */
  onError: (error: { message: string }) => void;
  /** The user has chosen nothing. */
  onCancel?: () => void;
};

export type AcceptedDocuments = { kinds: readonly FileKind[]; largestMegabytes: number };

async function askForDocument(source: FileSource, { kinds, largestMegabytes }: AcceptedDocuments) {
  try {
    const document = await pickFile(source, kinds);
    if (!document?.size || document.size <= largestMegabytes * MEGABYTE) return { document };
    const sentence = i18n.t('activation.documentUploadFileSizeExceedMsg');
    return { message: constructTranslatedSentence(sentence, [largestMegabytes]) };
  } catch (error) {
    const { code } = error as Partial<CameraFailure>;
    const message = code && CAMERA_MESSAGES[code];
    return { message: i18n.t(message ?? 'activation.documentUploadFileUploadError') };
  }
}

export function useDocumentPicker(accepted: AcceptedDocuments) {
  // Two quick presses come before anything is drawn again.
  const isPicking = useRef(false);
  const hasGone = useRef(false);

  useEffect(() => {
    hasGone.current = false;
    return () => {
      hasGone.current = true;
    };
  }, []);

  /** Calls one of the handlers, or none when the user has left the screen. */
  async function pickDocument(
    source: FileSource,
    { onFileSelect, onError, onCancel }: DocumentHandlers,
  ) {
    if (isPicking.current) return;
    isPicking.current = true;
    const { document, message } = await askForDocument(source, accepted);
    isPicking.current = false;
    if (hasGone.current) return;
    if (message) onError({ message });
    else if (document) onFileSelect(document);
    else onCancel?.();
  }

  /** Some browsers don't report a cancelled dialog, so a new one may always be opened. */
  function forgetPicker() {
    isPicking.current = false;
  }

  return { pickDocument, forgetPicker };
}
