import { ActivationFormField } from '#/features/activation/fields/ActivationFormField';
import { DocumentPlace, type DocumentPlaceProps } from './DocumentPlace';

type DocumentFieldProps = DocumentPlaceProps & {
  eventNames: { commented: string };
};

/** A document's place below what a reviewer has said about it. */
export function DocumentField(props: DocumentFieldProps) {
  const { kind, eventNames } = props;
  return (
    <ActivationFormField name={kind} eventName={eventNames.commented} fieldType="Document">
      {() => <DocumentPlace {...props} />}
    </ActivationFormField>
  );
}
