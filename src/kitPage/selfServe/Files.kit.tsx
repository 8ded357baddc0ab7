/*
 * Shows two ways to treat a chosen file: one field holds it in state, the other uploads it at once
 * and keeps only the id from the answer. Below them stand fixed examples of the upload box in its
 * various states. All of it runs as one screen of an app frame, with the snackbar's provider
 * around the frame and the upload sheet's provider inside the screen, above both fields.
 */
import { useState } from 'react';
import { MERCHANT_DOCUMENT_UPLOAD_QUERY } from '#/features/accountUpdates/clarification/documents';
import type { UploadFile } from '#/graphql/graphql';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { DocumentSlot } from '#/shared/files/DocumentSlot';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { FileInput } from '#/shared/files/FileInput';
import { FileUpload } from '#/shared/files/FileUpload';
import { getUploadFile } from '#/shared/files/getUploadFile';
import type { PickedDocument } from '#/shared/files/useDocumentPicker';
import { useRequest } from '#/shared/requests/useRequest';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';

/** Keeps the file until a form is sent. */
function CertificateField() {
  // `undefined` means that no file is held. The input shows this value and replaces it through
  // `setCertificate`; nothing here sends it.
  const [certificate, setCertificate] = useState<UploadFile>();
  return (
    <>
      <FileInput
        title="Upload GSTIN certificate"
        helpText="Upload only JPG, PNG or PDF files"
        value={certificate}
        onChange={setCertificate}
      />
      <Text size="xsmall">
        Held: {certificate ? `${certificate.name}, ${certificate.type}` : 'nothing'}
      </Text>
    </>
  );
}

/** Sends the file as soon as it is chosen. */
function ChequeUpload() {
  // The id of the uploaded document, with an empty string for none. It gives the slot its file
  // name, chooses the title and fills the line below, so clearing it resets all three.
  const [chequeId, setChequeId] = useState('');
  const showFailure = useFailureSnackbar();
  const { send, isSending } = useRequest(MERCHANT_DOCUMENT_UPLOAD_QUERY, {
    subject: null,
    // Reduces the answer to the id, which lets the state's setter serve as `onSuccess` unchanged.
    pick: ({ documentUpload }) => documentUpload.id,
    onSuccess: setChequeId,
    onFailure: ({ message }) => {
      // Forgets an earlier upload too. Otherwise a failed replacement would leave the title at
      // `File Uploaded`, with the old id under it.
      setChequeId('');
      showFailure(message);
    },
  });

  const handleFileSelect = (file: PickedDocument) =>
    send({ purpose: 'MERCHANT_WORKFLOW_CLARIFICATION', document: getUploadFile(file) });

  return (
    <>
      <DocumentSlot
        title={getTitle(isSending, chequeId)}
        helpText="Upload Cancelled Cheque"
        fileName={chequeId}
        loading={isSending}
        onFileSelect={handleFileSelect}
        onFileRemoved={() => setChequeId('')}
      />
      <Text size="xsmall">Uploaded: {chequeId || 'nothing'}</Text>
    </>
  );
}

/**
 * Loading wins over an id, so replacing a stored file reads `Uploading File` until the request
 * ends. After that an id gives `File Uploaded`, and an empty one `Upload cheque`.
 */
function getTitle(isLoading: boolean, id: string) {
  if (isLoading) return 'Uploading File';
  return id ? 'File Uploaded' : 'Upload cheque';
}

function States() {
  // Common to the three examples of a stored file, which add their own props after the spread. The
  // handler does nothing, so removing the file leaves the example unchanged.
  const stored = { title: 'File Uploaded', fileName: 'pan.pdf', onFileRemoved: () => {} };
  return (
    <Example title="States" direction="column">
      <FileUpload title="Upload" helpText="PAN details should be of the mentioned business only" />
      <FileUpload title="Upload" disabled />
      <FileUpload title="Uploading File" loading />
      <FileUpload {...stored} helpText="Front Side" />
      <FileUpload {...stored} errorText="The picture is too dark" />
      <FileUpload {...stored} disabled />
    </Example>
  );
}

function FilesInUse() {
  return (
    <DocumentUploadBottomSheetProvider>
      <View padding={[0, 2]}>
        <Example title="Held until a form is sent" direction="column">
          <CertificateField />
        </Example>
        <Example title="Sent at once" direction="column">
          <ChequeUpload />
        </Example>
        <States />
      </View>
    </DocumentUploadBottomSheetProvider>
  );
}

export default function Files() {
  return (
    <SnackbarProvider>
      <View height={100} margin={[0, -2]}>
        <AppFrame screens={{ GstinUpdate: FilesInUse }} />
      </View>
    </SnackbarProvider>
  );
}
