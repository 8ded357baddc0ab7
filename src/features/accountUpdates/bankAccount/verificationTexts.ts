/** What the merchant reads while a new bank account is verified, and after it. */
export const VERIFICATION_TEXTS = {
  loading: {
    title: 'verification.verifyingTitle',
    subTitle: 'verification.verifyingSubTitle',
    footerTitle: 'verification.footerTitle',
  },
  success: { title: 'verification.verifyingBankDetailsSuccessTitle' },
} as const;
