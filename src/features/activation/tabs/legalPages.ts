import { buildConfig } from '#/platform/buildConfig';

export const PRIVACY_POLICY_URL = `${buildConfig.WEBSITE_URL}/privacy/`;
export const SERVICE_AGREEMENT_URL = `${buildConfig.WEBSITE_URL}/agreement/`;
export const TERMS_AND_CONDITIONS_URL = `${buildConfig.WEBSITE_URL}/terms/`;

/** What a merchant agrees to by asking for its review, as the company keeps it. */
export const ONBOARDING_CONSENT_URLS = [
  { type: 'Privacy Policy', url: PRIVACY_POLICY_URL },
  { type: 'Service Agreement', url: SERVICE_AGREEMENT_URL },
  { type: 'Terms and Conditions', url: TERMS_AND_CONDITIONS_URL },
];
