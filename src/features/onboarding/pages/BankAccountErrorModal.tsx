/*
 * Shows a fullscreen window that explains why a bank account was refused, with a picture and texts
 * picked by error code. The code is looked up in a table, and a general entry steps in when there
 * is no match. The component keeps no state: its parent decides when it is visible and what its
 * button does.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { MerchantBankVerificationErrorCodeEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import {
  BankAccountBlockedErrorIcon,
  BankAccountClosedErrorIcon,
  BankAccountErrorIcon,
  InvalidNbinErrorIcon,
  NreAccountErrorIcon,
} from '#/shared/bankVerification/bankErrorIcons';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { Modal } from '#/shared/components/sheets/Modal';

/**
 * The texts are kept as keys because the table is built when the module loads, while t is only at
 * hand inside a component.
 */
type Refusal = { Picture: ComponentType; title: TextKey; description: TextKey };

/** Stands for all reasons that have no text of their own. */
const WRONG_DETAILS: Refusal = {
  Picture: BankAccountErrorIcon,
  title: 'bankDetailsSchema.bankAccountErrorTitle',
  description: 'bankDetailsSchema.bankAccountErrorDescription',
};

/**
 * A partial map: the keys have to be members of the enum, but a member may be left out and then
 * gets the general text. A code that needs its own wording is added here.
 */
const REFUSALS: { [Code in MerchantBankVerificationErrorCodeEnum]?: Refusal } = {
  ACCOUNT_BLOCKED_OR_FROZEN: {
    Picture: BankAccountBlockedErrorIcon,
    title: 'bankDetailsSchema.accountBlockedTitle',
    description: 'bankDetailsSchema.accountBlockedDescription',
  },
  NRE_ACCOUNT: {
    Picture: NreAccountErrorIcon,
    title: 'bankDetailsSchema.nreAccountTitle',
    description: 'bankDetailsSchema.nreAccountDescription',
  },
  ACCOUNT_CLOSED: {
    Picture: BankAccountClosedErrorIcon,
    title: 'bankDetailsSchema.bankAccountClosedTitle',
    description: 'bankDetailsSchema.bankAccountClosedDescription',
  },
  INVALID_BENEFICIARY_IFSC_CODE_OR_NBIN: {
    Picture: InvalidNbinErrorIcon,
    title: 'bankDetailsSchema.bankInvalidBinTitle',
    description: 'bankDetailsSchema.bankInvalidBinDescription',
  },
};

type BankAccountErrorModalProps = {
  visible: boolean;
  /**
   * May be missing, for instance while the parent's query is still loading.
   */
  bankErrorCode: MerchantBankVerificationErrorCodeEnum | null | undefined;
  /**
   * The window doesn't close itself, so the parent has to lower visible in this handler.
   */
  handleChangeBankAccountClick: () => void;
};

/** Says why the bank has refused an account. It takes another one to go on. */
export function BankAccountErrorModal(props: BankAccountErrorModalProps) {
  const { visible, bankErrorCode, handleChangeBankAccountClick } = props;
  const { t } = useTranslation();
  // Falls back in two cases: a missing code skips the lookup, and a code without an entry yields
  // undefined. NRE_ACCOUNT finds its own entry, while null ends at WRONG_DETAILS. Picture needs
  // its capital letter for JSX to treat it as a component.
  const { Picture, title, description } =
    (bankErrorCode && REFUSALS[bankErrorCode]) || WRONG_DETAILS;
  return (
    <Modal visible={visible} variant="fullscreen">
      <View flex={1} backgroundColor="background.200">
        <ScrollView contentContainerStyle={styles.page}>
          <Picture />
          <Text size="xxlarge" weight="bold" align="center" accessibilityRole="header">
            {t(title)}
          </Text>
          <Text size="large" color="shade.960" align="center">
            {t(description)}
          </Text>
        </ScrollView>
        <ScreenFooter>
          <Button size="large" block onClick={handleChangeBankAccountClick}>
            {t('bankAccountUpdate.updateErrorFooterCTA')}
          </Button>
        </ScreenFooter>
      </View>
    </Modal>
  );
}

/**
 * With flexGrow a short text is centred in the full height, and a long one can still grow past it
 * and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
