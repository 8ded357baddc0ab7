/*
 * Shows one document of the merchant's record and carries out its upload and removal. What appears
 * is the stored file from the record, covered by a flag for each kind in local state: a finished
 * upload raises the flag and a removal lowers it. Both requests come with a `find` that loads the
 * record anew and tells from the file ids whether the change took place. One busy flag covers
 * both, and while it is set the file can't be removed.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { View } from 'react-native';
import {
  MERCHANT_ACTIVATION_DOCUMENT_DELETE_MUTATION,
  MERCHANT_ACTIVATION_DOCUMENT_UPLOAD_MUTATION,
} from '#/features/activation/documents';
import { useActivationCard } from '#/features/activation/fields/ActivationCard';
import { useCardEvents } from '#/features/activation/fields/useFieldEvents';
import { trackOnForm } from '#/features/activation/formEvents';
import { getStoredFile } from '#/features/activation/record/documentCards';
import type { DocumentKind } from '#/features/activation/record/documentKinds';
import { loadRecord, reloadAfterRefusal } from '#/features/activation/record/loadRecord';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { DocumentSlot } from '#/shared/files/DocumentSlot';
import { getUploadFile } from '#/shared/files/getUploadFile';
import type { PickedDocument } from '#/shared/files/useDocumentPicker';
import { useFormField } from '#/shared/forms/useFormField';
import { useWorkInForm } from '#/shared/forms/useWorkInForm';
import { useRequest } from '#/shared/requests/useRequest';

export type DocumentPlaceProps = {
  record: ActivationData;
  kind: DocumentKind;
  helpText?: string;
  /** What analytics calls the document in each event; an event without a name isn't sent. */
  eventNames: { focused: string; filled?: string; removed?: string };
  /**
   * While the merchant answers a reviewer, removing a file only hides it. With this it is deleted.
   */
  isAlwaysDeleted?: boolean;
  /**
   * Runs after a successful upload, with the kind for which the file was sent.
   */
  onDocumentUpload?: (kind: DocumentKind) => void;
  /**
   * Also runs when the file was only hidden and no deletion was sent.
   */
  onDocumentRemove?: (kind: DocumentKind) => void;
};

/** The place of one document of the merchant's record, in an `ActivationCard`. */
export function DocumentPlace(props: DocumentPlaceProps) {
  const { record, kind, helpText, eventNames, onDocumentUpload, onDocumentRemove } = props;
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const track = useCardEvents('Document');
  const { box, errorText } = useFormField(kind, '');
  const { clarificationFields } = useActivationCard();
  const isDeleted = props.isAlwaysDeleted || !clarificationFields;

  // A reviewer who asks for a document wants a new file, so the stored one is hidden.
  const [shownKinds, setShownKinds] = useState<{ [Kind in DocumentKind]?: boolean }>({});
  // A kind without an entry follows the default. The `??` matters after a removal: with `{
  // personalPan: false }` the file stays hidden, where `||` would fall back to the default and
  // could show it again.
  const isFileShown = shownKinds[kind] ?? !clarificationFields;
  const storedFile = getStoredFile(record?.document, kind);
  const file = isFileShown ? storedFile : undefined;

  // An answer can arrive after the card has switched to another kind. These functions still belong
  // to the kind that was uploaded.
  const showFile = (isShown: boolean) => setShownKinds((kinds) => ({ ...kinds, [kind]: isShown }));

  const upload = useRequest(MERCHANT_ACTIVATION_DOCUMENT_UPLOAD_MUTATION, {
    subject: () => t('activation.documentUpload'),
    pick: ({ merchant }) => merchant && true,
    // A file counts as the new one if its id differs from that of the file stored before: "a"
    // before and "b" now gives true, "a" both times gives null. The comparison uses `storedFile`
    // and not `file`, because a file that is merely hidden from the merchant would otherwise pass
    // for a new one.
    async find() {
      const newest = getStoredFile((await loadRecord(client)).document, kind);
      return newest && newest.id !== storedFile?.id ? true : null;
    },
    onEnd: (outcome) => {
      const isDone = outcome.end === 'DONE';
      const result = isDone
        ? { status: 'success' }
        : { status: 'failure', failureReason: outcome.message };
      trackOnForm('Document Upload', 'Request', result);
      // The result of the request is tracked for success and failure alike, but the field counts
      // as filled only when the upload is done.
      if (isDone && eventNames.filled) track('Form Field', 'Filled', eventNames.filled);
      reloadAfterRefusal(client, outcome);
    },
    // While a reviewer is being answered the flag starts out as false, so without raising it here
    // the new file would stay hidden like the old one.
    onSuccess: () => {
      showFile(true);
      onDocumentUpload?.(kind);
    },
    onFailure: ({ message }) => showFailure(message),
  });

  // This is the last step of a deletion, and the whole of a removal that only hides the file.
  const putAside = () => {
    showFile(false);
    onDocumentRemove?.(kind);
  };

  const deletion = useRequest(MERCHANT_ACTIVATION_DOCUMENT_DELETE_MUTATION, {
    subject: () => t('activation.documentRemoval'),
    pick: ({ merchant }) => merchant && true,
    // Here absence means success, the reverse of the upload: the deletion is done once no stored
    // file of this kind has the id that was sent. A record without files of this kind gives true
    // as well.
    async find({ documentId }) {
      const files = (await loadRecord(client)).document?.[kind]?.values ?? [];
      return files.some(({ id }) => id === documentId) ? null : true;
    },
    onEnd: (outcome) => reloadAfterRefusal(client, outcome),
    onSuccess: putAside,
    onFailure: ({ message }) => showFailure(message),
  });

  const isBusy = upload.isSending || deletion.isSending;
  useWorkInForm(isBusy);

  const handleFileSelect = (document: PickedDocument) =>
    upload.send({ name: kind, file: getUploadFile(document) });

  // The event is sent on the press, before the server answers. Without a visible file there is no
  // id to send, so the place is only put aside.
  const handleRemove = () => {
    if (isDeleted && eventNames.removed) track('Form Field', 'Filled', eventNames.removed);
    if (isDeleted && file) deletion.send({ documentId: file.id });
    else putAside();
  };

  // The two requests are asked about first, since `file` still holds the earlier state while one
  // of them is running.
  const getTitle = () => {
    if (upload.isSending) return t('activation.uploadingFile');
    if (deletion.isSending) return t('activation.deletingFile');
    return file ? t('activation.fileUploaded') : t('activation.upload');
  };

  return (
    <View ref={box}>
      <DocumentSlot
        title={getTitle()}
        helpText={helpText}
        // The help may be what tells two places of one card apart.
        errorText={errorText && [errorText, helpText].filter(Boolean).join('. ')}
        fileName={file?.id}
        loading={isBusy}
        disabled={record?.activation?.isFormLocked === true}
        onOpen={() => track('Form Field', 'Focused', eventNames.focused)}
        onFileSelect={handleFileSelect}
        onFileRemoved={isBusy ? undefined : handleRemove}
      />
    </View>
  );
}
