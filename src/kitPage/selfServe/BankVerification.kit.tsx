/*
 * Shows the steps of verifying a bank account without a bank: the loader, the review sheet, the
 * pictures of refusals and the page for each error code. The loader and the review sheet are moved
 * by state in the default export. The error pages live in an app frame of their own, reached from
 * a list of buttons that passes the code as a param.
 */
import { useState } from 'react';
import { BankAccount } from '#/features/accountUpdates/bankAccount/BankAccount';
import { BankAccountUpdateError } from '#/features/accountUpdates/bankAccount/BankAccountUpdateError';
import { BankDetailsReviewBottomsheet } from '#/features/accountUpdates/bankAccount/BankDetailsReviewBottomsheet';
import { BankAccountUpdateErrorCodeEnum } from '#/features/accountUpdates/bankAccount/bankAccountErrors';
import { VERIFICATION_TEXTS } from '#/features/accountUpdates/bankAccount/verificationTexts';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { AnimatedVerificationLoader } from '#/shared/bankVerification/AnimatedVerificationLoader';
import * as pictures from '#/shared/bankVerification/bankErrorIcons';
import { Modal } from '#/shared/components/sheets/Modal';
import { AppFrame } from '../AppFrame';
import { Example } from '../Example';

/**
 * With a string enum this gives just the codes; a numeric one would add the member names too.
 */
const CODES = Object.values(BankAccountUpdateErrorCodeEnum);

/**
 * Stands in the frame under the name BankAccountUpdate, so navigating to that name shows this
 * list. A code is both key and label of its button, so the one added by hand must differ from
 * those of the enum.
 */
function Refusals() {
  const { navigate } = useAppNavigation();
  return (
    <View padding={[0, 2]}>
      <Example title="The page of a refusal">
        {[...CODES, 'kc05'].map((errorCode) => (
          <Button
            key={errorCode}
            size="small"
            variant="secondary"
            onClick={() => navigate('BankAccountUpdateError', { errorCode })}
          >
            {errorCode}
          </Button>
        ))}
      </Example>
    </View>
  );
}

export default function BankVerification() {
  // Undefined means that the modal is closed. Verify sets "loading", which opens it and shows the
  // button that plays the bank's part; that sets "success" and disappears, and the loader's own
  // button sets undefined again. The loader's props are worked out even while the modal is closed,
  // hence the fallback to the loading texts.
  const [status, setStatus] = useState<keyof typeof VERIFICATION_TEXTS>();
  // Opens the review sheet, and the sheet's onClose resets it so that it can be opened again.
  const [isReviewed, setIsReviewed] = useState(false);
  return (
    <>
      <Example title="Loader">
        <Button size="small" onClick={() => setStatus('loading')}>
          Verify
        </Button>
        <Modal variant="fullscreen" visible={status !== undefined}>
          <AnimatedVerificationLoader
            status={status}
            {...VERIFICATION_TEXTS[status ?? 'loading']}
            onSuccessButtonClick={() => setStatus(undefined)}
          />
          {status === 'loading' && (
            <Button size="small" variant="tertiary" onClick={() => setStatus('success')}>
              The bank agrees
            </Button>
          )}
        </Modal>
      </Example>
      <Example title="Review">
        <BankAccount />
        <Button size="small" onClick={() => setIsReviewed(true)}>
          Send for review
        </Button>
        <BankDetailsReviewBottomsheet visible={isReviewed} onClose={() => setIsReviewed(false)} />
      </Example>
      <Example title="Why a bank refuses an account">
        {Object.entries(pictures).map(([name, Picture]) => (
          <Picture key={name} />
        ))}
      </Example>
      <View height={60} margin={[0, -2]}>
        <AppFrame screens={{ BankAccountUpdate: Refusals, BankAccountUpdateError }} />
      </View>
    </>
  );
}
