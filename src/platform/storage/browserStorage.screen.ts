/*
 * Runs the app in a browser whose storage fails in one of two ways, logs in and expects the home
 * tab, the account's address and a single error report.
 */
import { homeTab, logInByPassword } from '../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../tests/screenTest';

/**
 * Playwright sends these functions to the page as source, so they can't use variables from out
 * here.
 */
const obstacles = {
  full: () => {
    Storage.prototype.setItem = () => {
      throw new DOMException('No room is left.', 'QuotaExceededError');
    };
  },
  blocked: () => {
    // Here even touching localStorage throws, before a method is called.
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('Storage is not allowed.', 'SecurityError');
      },
    });
  },
};

for (const [state, obstruct] of Object.entries(obstacles)) {
  test(`with the browser’s storage ${state} the app works until it is closed`, async ({
    page,
    sandbox,
  }) => {
    // Has to come before goto(), so that the storage fails from the app's first script on.
    await page.addInitScript(obstruct);
    await page.goto('/');
    const toLogin = page.getByRole('button', { name: 'Login', exact: true });
    const entry = page.getByLabel('Mobile number or email ID');
    // The app may open on either screen.
    await expect(toLogin.or(entry)).toBeVisible();
    if (await toLogin.isVisible()) await toLogin.click();
    await logInByPassword(page, demoSignIns.owner);
    await expect(homeTab(page)).toBeVisible();
    await expect(page.getByText(/ravi\.kumar@mail\.example/).first()).toBeVisible();
    await expect
      .poll(async () => (await sandbox.received()).errors.map(({ tags }) => tags.module))
      .toEqual(['browserStorage']);
  });
}
