import { useState } from 'react';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import type { ActivationData } from '#/graphql/ActivationData';
import { isAadhaarVerified } from './documentForm';

/** Whether a merchant proves its address by Aadhaar, as it says and as the Aadhaar service allows. */
export function useAddressAnswer(record: ActivationData) {
  const isEsignOn = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_AADHAAR_ESIGN);
  const [hasServiceFailed, setHasServiceFailed] = useState(false);
  const showUploadFallback = hasServiceFailed && !isAadhaarVerified(record);
  const storedLink = record?.stakeholder?.isAadharLinked;
  // A new answer of the server takes the place of what was said before it.
  const [answer, setAnswer] = useState({ storedLink, isNotLinked: storedLink === false });
  const isNotLinked = answer.storedLink === storedLink ? answer.isNotLinked : storedLink === false;

  return {
    isEsignOn,
    aadhaarNotLinked: showUploadFallback || isNotLinked,
    toggleAadhaarNotLinked: (isNowNotLinked: boolean) =>
      setAnswer({ storedLink, isNotLinked: isNowNotLinked }),
    showUploadFallback,
    /** From now on, and until the form is opened again, only a document will do. */
    setAadhaarUploadDocumentFlow: () => setHasServiceFailed(true),
  };
}
