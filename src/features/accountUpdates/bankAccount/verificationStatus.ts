import type { TextKey } from '#/i18n/TextKey';

type VerificationTexts = Record<'title' | 'subTitle' | 'footerTitle', TextKey | ''>;

const NO_TEXTS: VerificationTexts = { title: '', subTitle: '', footerTitle: '' };

const LOADING: VerificationTexts = {
  title: 'verification.verifyingTitle',
  subTitle: 'verification.verifyingSubTitle',
  footerTitle: 'verification.footerTitle',
};

const TEXTS: Partial<Record<string, VerificationTexts>> = {
  success: { ...NO_TEXTS, title: 'verification.verifyingBankDetailsSuccessTitle' },
  failed: NO_TEXTS,
  under_review: NO_TEXTS,
};

/** What the merchant reads while a new bank account is verified, and after it. */
export function getVerificationStatusDetails(status: string) {
  return TEXTS[status] ?? LOADING;
}
