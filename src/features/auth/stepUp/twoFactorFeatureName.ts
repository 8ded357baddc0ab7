import type { TwoFactorAuthRequestSource } from '#/features/auth/session/AuthContext';
import type { TextKey } from '#/i18n/TextKey';

const FEATURE_NAMES: Partial<Record<TwoFactorAuthRequestSource, TextKey>> = {
  BANK_ACCOUNT_UPDATE: 'account.bankAccount',
  GSTIN_UPDATE: 'account.gst',
  EMAIL_UPDATE: 'account.email',
};

/** The text that names what is about to change; empty where no name fits. */
export function getTwoFactorFeatureName(source: TwoFactorAuthRequestSource | undefined) {
  return (source && FEATURE_NAMES[source]) ?? '';
}
