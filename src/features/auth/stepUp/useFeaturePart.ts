import { useAuthContext } from '#/features/auth/session/AuthContext';
import { useTranslation } from '#/i18n/i18n';
import { getTwoFactorFeatureName } from './twoFactorFeatureName';

/** What the user is about to change, with the blanks that part it from the words around it. */
export function useFeaturePart() {
  const { t } = useTranslation();
  const { twoFactorAuthRequest } = useAuthContext();
  const name = getTwoFactorFeatureName(twoFactorAuthRequest?.source);
  return name ? ` ${t(name)} ` : ' ';
}
