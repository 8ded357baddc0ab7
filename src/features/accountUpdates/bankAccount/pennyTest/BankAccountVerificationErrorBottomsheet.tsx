/*
 * Turns the type of a failure into an icon, a title and a text, and offers the ways to go on. The
 * parent owns the visibility and both handlers, so a press closes nothing by itself. A failed
 * rupee test can be tried again or settled with papers; any other type has one button, which leads
 * back to the details.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Divider } from '#/quarl/old/Divider';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { usePopUp } from '#/shared/components/sheets/usePopUp';
import { getErrorDataFromCode, PENNY_TEST_FAILED } from './pennyTestErrors';
import { createPennyTestTracker } from './pennyTestEvents';

const track = createPennyTestTracker(AppScreenNames.BANK_ACCOUNT_UPDATE_ERROR);

type BankAccountVerificationErrorBottomsheetProps = {
  visible: boolean;
  /**
   * Undefined until something has failed, and read as wrong details then.
   */
  verificationErrorType: string | undefined;
  /**
   * Called by the single button of a refusal as well, not just after a failed rupee test.
   */
  onTryAgain: () => void;
  /**
   * Within reach only when the type is PENNY_TEST_FAILED.
   */
  onDocumentUpload: () => void;
};

/** Says why a new account could not be verified. The merchant has to choose how to go on. */
export function BankAccountVerificationErrorBottomsheet({
  visible,
  verificationErrorType,
  onTryAgain,
  onDocumentUpload,
}: BankAccountVerificationErrorBottomsheetProps) {
  const { t } = useTranslation();
  // Gives an entry for undefined and for unknown codes too, so taking it apart works even before
  // the first failure.
  const { title, subTitle, Icon } = getErrorDataFromCode(verificationErrorType);
  // The event hangs on the opening rather than on the drawing, so a redraw of an open sheet
  // doesn't repeat it. It carries the translated title, not its key.
  const isOpen = usePopUp(visible, () =>
    track('Penny Test Error', 'Displayed', { errorMessage: t(title) }),
  );

  // The modal gets no handler for closing, so the way out is through the buttons.
  return (
    <Modal variant="bottomsheet" visible={isOpen}>
      <Modal.Content>
        <View alignItems="center" gap={2}>
          <Icon />
          <Text
            size="xlarge"
            weight="bold"
            color="shade.980"
            align="center"
            accessibilityRole="header"
          >
            {t(title)}
          </Text>
          <Text color="shade.970" align="center">
            {t(subTitle)}
          </Text>
        </View>
      </Modal.Content>
      <Modal.Footer>
        {verificationErrorType === PENNY_TEST_FAILED ? (
          <View gap={2}>
            <Button size="large" block onClick={onTryAgain}>
              {t('bankAccountUpdate.tryAgain')}
            </Button>
            <View flexDirection="row" alignItems="center" gap={2}>
              <View flex={1}>
                <Divider />
              </View>
              <Text size="large" color="shade.970">
                {t('bankAccountUpdate.or')}
              </Text>
              <View flex={1}>
                <Divider />
              </View>
            </View>
            <Button variant="secondary" size="large" block onClick={onDocumentUpload}>
              {t('bankAccountUpdate.uploadProof')}
            </Button>
            <Text color="shade.970" align="center">
              {t('bankAccountUpdate.verificationTimeline')}
            </Text>
          </View>
        ) : (
          <Button size="large" block onClick={onTryAgain}>
            {t('bankAccountUpdate.changeDetails')}
          </Button>
        )}
      </Modal.Footer>
    </Modal>
  );
}
