import { ActivationFormField } from '#/features/activation/fields/ActivationFormField';
import { DocumentUpload, type DocumentUploadProps } from './DocumentUpload';

type DocumentFieldProps = DocumentUploadProps & {
  eventNames: { commented: string };
};

/** A document's place below what a reviewer has said about it. */
export function DocumentField(props: DocumentFieldProps) {
  const { kind, eventNames } = props;
  return (
    <ActivationFormField name={kind} eventName={eventNames.commented} fieldType="Document">
      {() => <DocumentUpload {...props} />}
    </ActivationFormField>
  );
}
