/*
 * Offers to send a code again, in a line whose words change while that is going on.
 */
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { LinkLine } from '#/shared/components/rows/LinkLine';

type ResendPromptProps = {
  question?: string;
  onClick: () => void;
  /**
   * Changes the link's words only; the caller has to set `disabled` itself.
   */
  isResending?: boolean;
  disabled: boolean;
  testID?: string;
};

export function ResendPrompt({ question, isResending = false, ...link }: ResendPromptProps) {
  const { t } = useTranslation();
  return (
    <View margin={[1, 0, 0]}>
      <LinkLine
        {...link}
        text={question ?? t('otp.otpNotReceived')}
        link={isResending ? t('otp.resending') : t('otp.resend')}
        isSmall
      />
    </View>
  );
}
