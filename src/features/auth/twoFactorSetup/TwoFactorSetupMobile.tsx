import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { isValidPhone } from '#/core/formats/phoneNumbers';
import { TwoFactorPage } from '#/features/auth/stepUp/TwoFactorPage';
import { useRefusalSnackbar } from '#/features/auth/stepUp/useRefusalSnackbar';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { TextInput } from '#/quarl/old/TextInput';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useNextStep } from '#/routes/useNextStep';
import { testId } from '#/shared/theme/testIds';
import { SEND_TWO_FACTOR_ADD_MOBILE_OTP } from './documents';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_MOBILE);

/** Takes the phone number that an account without one gets as its second factor. */
export function TwoFactorSetupMobile() {
  const { t } = useTranslation();
  const { token } = useAppRoute<'TwoFactorSetupMobile'>().params;
  const { goBack } = useAppNavigation();
  const goOn = useNextStep();
  const showRefusal = useRefusalSnackbar();
  const [phone, setPhone] = useState('');
  const [errorText, setErrorText] = useState('');
  const [sendOtp, { loading }] = useMutation(SEND_TWO_FACTOR_ADD_MOBILE_OTP);

  function handleSubmit() {
    setErrorText('');
    if (!isValidPhone(phone)) {
      setErrorText(t('twoFactorAuth.contactNoErrorText'));
      return;
    }
    dismissKeyboard();
    sendOtp({
      variables: { phone: { number: phone }, token },
      onCompleted: ({ twoFactorAddMobileOtp: answer }) => {
        if (answer.__typename !== 'TwoFactorAddMobileOtpSuccessResponse') return showRefusal();
        track('2FA Phone Number', 'Added');
        goOn(RouteNames.TWO_FACTOR_SETUP_OTP, { phone, token, verificationType: 'NEW_MOBILE' });
      },
      onError: ({ message }) => showRefusal(message),
    });
  }

  return (
    <TwoFactorPage
      title={t('twoFactorAuth.verifyMobileHeading')}
      subTitle={t('twoFactorAuth.verifyMobileSubHeading')}
      onClickBack={goBack}
      backTestID={testId('two-factor-back-button')}
      footerCTALabel={t('twoFactorAuth.sendOtp')}
      isFooterDisabled={!isValidPhone(phone) || loading}
      onClickFooterCTA={handleSubmit}
      footerTestID={testId('footer-button')}
    >
      <TextInput
        label={t('twoFactorAuth.verifyMobileLabel')}
        value={phone}
        onChange={setPhone}
        errorText={errorText}
        onFocus={() => setErrorText('')}
        onSubmit={handleSubmit}
        type="tel"
        maxLength={10}
        autoCapitalize="none"
        autoComplete="tel-national"
        autoFocus
        returnKeyType="done"
        testID={testId('verify-mobile-input')}
      />
    </TwoFactorPage>
  );
}
