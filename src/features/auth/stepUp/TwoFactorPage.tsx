import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Header } from '#/shared/components/headers/Header';
import { testId } from '#/shared/theme/testIds';

type TwoFactorPageProps = {
  title: string;
  subTitle: string;
  onClickBack: () => void;
  backTestID?: string;
  /** The field that this step asks to fill in, and the button that sends it. */
  children: ReactNode;
};

/** One step of the two-factor flows. */
export function TwoFactorPage({
  title,
  subTitle,
  onClickBack,
  backTestID = testId('two-factor-back-icon'),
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
        {/* Room for two lines, so that the field stays where it is when the text changes. */}
        <View minHeight="44px">
          <Text>{subTitle}</Text>
        </View>
      </AuthBase.SubTitleContainer>
      <AuthBase.Body keyboardVerticalOffset={top}>{children}</AuthBase.Body>
    </AuthBase>
  );
}
