/*
 * Holds a chosen document as a form value, turned into an UploadFile as soon as it is picked.
 */
import type { UploadFile } from '#/graphql/graphql';
import { DocumentSlot } from './DocumentSlot';
import type { FileUploadProps } from './FileUpload';
import { getUploadFile } from './getUploadFile';

type FileInputProps = Pick<FileUploadProps, 'title' | 'disabled' | 'errorText' | 'helpText'> & {
  /** Stays on the device until the form is sent. */
  value: UploadFile | undefined;
  onChange: (file: UploadFile | undefined) => void;
};

export function FileInput({ value, onChange, ...fileUpload }: FileInputProps) {
  // Serves removal and a failed choice alike: after either, the form holds undefined and the slot
  // offers its upload button again.
  const clear = () => onChange(undefined);
  return (
    <DocumentSlot
      {...fileUpload}
      fileName={value?.name}
      onFileSelect={(document) => onChange(getUploadFile(document))}
      onFileRemoved={clear}
      onError={clear}
    />
  );
}
