import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Header } from '#/shared/components/headers/Header';
import { testId } from '#/shared/theme/testIds';

type TwoFactorPageProps = {
  title: string;
  subTitle: string;
  onClickBack: () => void;
  backTestID?: string;
  footerCTALabel: string;
  isFooterDisabled: boolean;
  onClickFooterCTA: () => void;
  footerTestID?: string;
  /** The field that this step asks to fill in. */
  children: ReactNode;
};

/** One step of the two-factor flows: a field and the button that sends it. */
export function TwoFactorPage({
  title,
  subTitle,
  onClickBack,
  backTestID = testId('two-factor-back-icon'),
  footerCTALabel,
  isFooterDisabled,
  onClickFooterCTA,
  footerTestID = testId('two-factor-footer-button'),
  children,
}: TwoFactorPageProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <AuthBase hideBackground forceSafeAreaInset>
      <Header
        title={t('twoFactorAuth.headerTitle')}
        onBack={onClickBack}
        backTestID={backTestID}
        testID={testId('two-factor-header')}
      />
      <AuthBase.TitleContainer>
        <Text size="xxlarge" weight="bold" accessibilityRole="header">
          {title}
        </Text>
      </AuthBase.TitleContainer>
      <AuthBase.SubTitleContainer>
        <Text>{subTitle}</Text>
      </AuthBase.SubTitleContainer>
      <AuthBase.Body keyboardVerticalOffset={top}>
        <View margin={[0, 0, 3]}>{children}</View>
        <Button
          size="large"
          block
          disabled={isFooterDisabled}
          onClick={onClickFooterCTA}
          testID={footerTestID}
        >
          {footerCTALabel}
        </Button>
      </AuthBase.Body>
    </AuthBase>
  );
}
