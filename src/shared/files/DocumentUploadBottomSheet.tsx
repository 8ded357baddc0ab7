/*
 * Keeps one document sheet for everything below the provider and lends it out through a context. A
 * component calls open with its handlers, the user presses a source, and the picker answers
 * through those handlers. The sheet closes only by close, called by the opener or by a press on
 * the backdrop.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useTranslation } from '#/i18n/i18n';
import { DocumentSourceSheet } from './DocumentSourceSheet';
import { type DocumentHandlers, useDocumentPicker } from './useDocumentPicker';

type DocumentUploadBottomSheet = {
  /** The sheet stays open until whoever opened it closes it. */
  open: (handlers: DocumentHandlers) => void;
  close: () => void;
};

const ignore = () => {};
const NO_HANDLERS: DocumentHandlers = { onFileSelect: ignore, onError: ignore };

/**
 * Without a provider above, open and close do nothing and raise no error.
 */
const DocumentUploadContext = createContext<DocumentUploadBottomSheet>({
  open: ignore,
  close: ignore,
});

export function useDocumentUploadBottomsheet() {
  return useContext(DocumentUploadContext);
}

/** Gives what lies below it one sheet in which the user chooses a picture or PDF to send. */
export function DocumentUploadBottomSheetProvider({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const [isVisible, setIsVisible] = useState(false);
  const [handlers, setHandlers] = useState(NO_HANDLERS);
  const { pickDocument, forgetPicker } = useDocumentPicker({
    kinds: ['image', 'pdf'],
    largestMegabytes: 25,
  });

  useSheetView({
    isVisible,
    screen: AppBottomSheetNames.DOCUMENT_UPLOAD_BOTTOMSHEET,
    title: t('activation.documentUploadBottomsheetHeader'),
  });

  // Frees the picker first, because a dialog that ended unreported would leave it busy and make it
  // ignore the next press. The new handlers replace those of the previous opener, while a choice
  // already under way still answers the handlers it began with.
  const open = (nextHandlers: DocumentHandlers) => {
    forgetPicker();
    setHandlers(nextHandlers);
    setIsVisible(true);
  };
  const close = () => setIsVisible(false);

  return (
    <DocumentUploadContext value={{ open, close }}>
      {children}
      <DocumentSourceSheet
        visible={isVisible}
        onChoose={(source) => pickDocument(source, handlers)}
        onBackdropClick={close}
      />
    </DocumentUploadContext>
  );
}
