import { useApolloClient } from '@apollo/client/react';
import { BANK_DETAILS_QUERY } from '#/features/activation/documents';
import { useTranslation } from '#/i18n/i18n';
import { LookupField } from '#/shared/forms/LookupField';
import type { TextFieldProps } from '#/shared/forms/TextField';
import { BANK_IFSC_LENGTH } from './bankRules';

type IfscFieldProps = Omit<TextFieldProps, 'label' | 'onChange'> & {
  /** The field's error when no bank has such an IFSC. */
  refusedText?: string;
  /** A bank has the IFSC that the field holds. */
  onFound?: () => void;
};

/** Tells which branch an IFSC belongs to. */
export function IfscField(props: IfscFieldProps) {
  const { t } = useTranslation();
  const { refusedText = t('bankDetailsSchema.validIfscRequired') } = props;
  const client = useApolloClient();

  const findBranch = async (ifsc: string) => {
    const { data } = await client.query({ query: BANK_DETAILS_QUERY, variables: { ifsc } });
    return data?.bankDetails;
  };

  return (
    <LookupField
      {...props}
      label={t('activation.ifsc')}
      autoCapitalize="characters"
      isComplete={(text) => text.length === BANK_IFSC_LENGTH}
      ask={findBranch}
      askingText={t('activation.bankDetailsFetching')}
      refusedText={refusedText}
      describe={({ branchName, city }) => [branchName, city].filter(Boolean).join(', ')}
    />
  );
}
