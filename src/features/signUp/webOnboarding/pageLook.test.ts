/*
 * Runs followPage over a table of addresses, giving for every row the look before it and just the
 * fields that should change. The expected value merges the two, so a field left out of a row must
 * keep its old value, as isAfterPapers does on a welcome page.
 */
import { beforeAll, expect, test } from 'vitest';
import { buildConfig } from '#/platform/buildConfig';
import { followPage, type PageLook } from './pageLook';

const SITE = 'https://easy.kestrane.example';

beforeAll(() => {
  buildConfig.ONBOARDING_SITE_URL = SITE;
});

/**
 * Starts with isAfterPapers set, so the plain onboarding row can show it being cleared.
 */
const offSite: PageLook = { isWelcome: false, isAfterPapers: true, isOffSite: true };
const welcome: PageLook = { isWelcome: true, isAfterPapers: false, isOffSite: false };

test.each<[string, PageLook, Partial<PageLook>]>([
  [`${SITE}/onboarding/welcome`, offSite, { isWelcome: true, isOffSite: false }],
  ['https://elsewhere.example/welcome', offSite, { isWelcome: true, isOffSite: false }],
  [`${SITE}/onboarding?device=iOS`, offSite, { isAfterPapers: false, isOffSite: false }],
  [`${SITE}/onboarding/l2/form-submit`, welcome, { isWelcome: false, isAfterPapers: true }],
  [`${SITE}.elsewhere.example/`, welcome, { isWelcome: false, isOffSite: true }],
  ['https://elsewhere.example', welcome, { isWelcome: false, isOffSite: true }],
  ['', welcome, { isWelcome: false, isOffSite: true }],
])('at "%s"', (url, before, change) => {
  expect(followPage(before, url)).toEqual({ ...before, ...change });
});
