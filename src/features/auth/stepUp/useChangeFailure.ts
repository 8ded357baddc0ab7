import { useAuthContext } from '#/features/auth/session/AuthContext';
import { useTranslation } from '#/i18n/i18n';
import { navigate, navigationRef } from '#/routes/navigationRef';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { findStepUpRoute } from './findStepUpRoute';

type ChangeFailure = { end: 'NOT_DONE' | 'UNKNOWN'; answer?: object };

/**
 * Tells why a change failed that the second factor had opened. That may have run out while the user
 * was typing, and servers say so in words only: so an error leads to the second factor once more,
 * and from there back to what was typed.
 */
export function useChangeFailure() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const { twoFactorAuthRequest, setTwoFactorAuthRequest } = useAuthContext();

  return ({ end, answer }: ChangeFailure, title: string) => {
    const mayHaveRunOut = end === 'NOT_DONE' && !answer;
    if (!mayHaveRunOut || !twoFactorAuthRequest) return show({ variant: 'negative', title });

    const verifyAgain = async () => {
      setTwoFactorAuthRequest({ ...twoFactorAuthRequest, onPassed: () => navigationRef.goBack() });
      navigate(await findStepUpRoute());
    };
    const action = { label: t('twoFactorAuth.verifyAgain'), onClick: verifyAgain };
    return show({ variant: 'negative', title, action, autoHide: false });
  };
}
