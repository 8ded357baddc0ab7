import { ScrollView, StyleSheet } from 'react-native';
import type { MerchantBankVerificationErrorCodeEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { Modal } from '#/shared/components/sheets/Modal';
import { getErrorDataFromCode } from './bankOutcome';

type BankAccountErrorModalProps = {
  visible: boolean;
  bankErrorCode: MerchantBankVerificationErrorCodeEnum | null | undefined;
  handleChangeBankAccountClick: () => void;
};

/** Says why the bank has refused an account. It takes another one to go on. */
export function BankAccountErrorModal(props: BankAccountErrorModalProps) {
  const { visible, bankErrorCode, handleChangeBankAccountClick } = props;
  const { t } = useTranslation();
  const { Picture, title, description } = getErrorDataFromCode(bankErrorCode);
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

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
