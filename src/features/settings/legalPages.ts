import { ABOUT_URL, PRIVACY_URL, TERMS_AND_CONDITIONS_URL } from '#/core/urls/urls';
import { getWebviewBaseUrl } from '#/core/urls/webviewBaseUrl';

const kestraneSite = getWebviewBaseUrl('IN', 'websiteUrl');
const ondrelSite = getWebviewBaseUrl('MY', 'other');

export const kestranePages = {
  terms: `${kestraneSite}${TERMS_AND_CONDITIONS_URL}`,
  privacy: `${kestraneSite}${PRIVACY_URL}`,
  about: `${kestraneSite}${ABOUT_URL}`,
};

export const ondrelPages = {
  terms: `${ondrelSite}/terms-of-use`,
  privacy: `${ondrelSite}${PRIVACY_URL}`,
  about: `${ondrelSite}${ABOUT_URL}`,
};
