/*
 * Asks whether the code has failed to arrive, with a link to send it again. The sending and its
 * state belong to the caller.
 */
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

type ResendPromptProps = {
  question?: string;
  onClick: () => void;
  /**
   * Changes only the link's words. The link still takes presses, so the caller has to cope with a
   * second one.
   */
  isResending?: boolean;
  testID?: string;
};

export function ResendPrompt({
  question,
  onClick,
  isResending = false,
  testID,
}: ResendPromptProps) {
  const { t } = useTranslation();
  return (
    <View margin={[1, 0, 0]}>
      <Text size="small" color="shade.950">
        {question ?? t('otp.otpNotReceived')}{' '}
        <Link onClick={onClick} testID={testID}>
          {isResending ? t('otp.resending') : t('otp.resend')}
        </Link>
      </Text>
    </View>
  );
}
