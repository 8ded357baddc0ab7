/*
 * Fills the link row of the referral card with one of three things: a loading text, a problem with
 * an optional retry, or the link with a copy button. It holds no state; the parent supplies the
 * texts and actions.
 */
import { useTranslation } from '#/i18n/i18n';
import { Copy } from '#/quarl/icons/Copy';
import { Refresh } from '#/quarl/icons/Refresh';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';

type ReferralLinkProps = {
  isLoading: boolean;
  /** Why there is no link to share. */
  problem?: string;
  link: string;
  onCopy: () => void;
  /** Missing where asking again would change nothing. */
  onRetry?: () => void;
};

export function ReferralLink({ isLoading, problem, link, onCopy, onRetry }: ReferralLinkProps) {
  const { t } = useTranslation();

  // Checked first, because the parent may already pass a problem while the answer is on its way,
  // and an eligible merchant would briefly read a refusal.
  if (isLoading) return <Text color="shade.960">{t('m2mReferral.referralLinkLoading')}</Text>;
  if (problem) {
    return (
      <>
        <View flex={1}>
          <Text color="negative.900">{problem}</Text>
        </View>
        {onRetry && (
          <Button
            variant="tertiary"
            size="small"
            icon={Refresh}
            onClick={onRetry}
            testID={testId('try-again-button')}
          >
            {t('m2mReferral.referralLinkErrorButtonLabel')}
          </Button>
        )}
      </>
    );
  }
  // The copy button has only an icon, so its label is the name that screen readers and the screen
  // test find it by.
  return (
    <>
      <View flex={1}>
        <Text>{link}</Text>
      </View>
      <Button
        variant="tertiary"
        size="xsmall"
        icon={Copy}
        accessibilityLabel="Copy link"
        onClick={onCopy}
        testID={testId('copy-referral-link-button')}
      />
    </>
  );
}
