import { useApolloClient } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';
import { BANK_IFSC_LENGTH } from '#/core/urls/urls';
import { BANK_DETAILS_QUERY } from '#/graphql/activationDocuments';
import { LookupField } from '#/shared/forms/LookupField';
import type { TextFieldProps } from '#/shared/forms/TextField';

/** Tells which branch an IFSC belongs to. */
export function IfscField(props: Omit<TextFieldProps, 'label' | 'onChange'>) {
  const { t } = useTranslation();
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
      refusedText={t('bankDetailsSchema.validIfscRequired')}
      describe={({ branchName, city }) => `${branchName}, ${city}`}
    />
  );
}
