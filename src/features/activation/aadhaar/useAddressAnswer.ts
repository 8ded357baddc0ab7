import { useState } from 'react';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { isAadhaarVerified } from '#/features/activation/record/documentCards';
import type { ActivationData } from '#/graphql/ActivationData';

/** Whether a merchant proves its address by Aadhaar, as it says and as the Aadhaar service allows. */
export function useAddressAnswer(record: ActivationData) {
  const isEsignOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_AADHAAR_ESIGN);
  const [hasServiceFailed, setHasServiceFailed] = useState(false);
  const showUploadFallback = hasServiceFailed && !isAadhaarVerified(record);
  const storedLink = record?.stakeholder?.isAadharLinked;
  // The merchant's choice counts until the server's record says something new.
  const [answer, setAnswer] = useState({ storedLink, isNotLinked: storedLink === false });
  const isNotLinked = answer.storedLink === storedLink ? answer.isNotLinked : storedLink === false;

  return {
    isEsignOn,
    /** The merchant proves the address by a document instead. */
    aadhaarNotLinked: showUploadFallback || isNotLinked,
    toggleAadhaarNotLinked: (isNowNotLinked: boolean) =>
      setAnswer({ storedLink, isNotLinked: isNowNotLinked }),
    /** Nobody can be verified at the moment, and the merchant is asked to go on with a document. */
    showUploadFallback,
    /**
     * Offers documents only until the form is opened again, because the Aadhaar service has failed.
     */
    setAadhaarUploadDocumentFlow: () => setHasServiceFailed(true),
  };
}

export type AddressAnswer = ReturnType<typeof useAddressAnswer>;
