/*
 * Drives the login form through two staged bad answers and then a good one, to show that useWork
 * frees the button after each.
 */
import { homeTab, logInByPassword } from '../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../tests/screenTest';

test('a form opens again after any answer, with the server’s reason if it gives one', async ({
  page,
  sandbox,
}) => {
  const login = page.getByRole('button', { name: 'Login' });
  const errors = [{ message: 'We are moving house', extensions: { status: 503 } }];
  await page.goto('/');
  await sandbox.fail('loginEmail', { kind: 'foreign', answer: { errors }, status: 503 });
  await logInByPassword(page, demoSignIns.owner);
  await expect(page.getByText('We are moving house')).toBeVisible();

  // A type name without any mark of a refusal, and without a message to show.
  const data = { loginEmail: { __typename: 'AuthOfTomorrow' } };
  await sandbox.fail('loginEmail', { kind: 'foreign', answer: { data } });
  await login.click();
  // A new try closes the old failure before it sends.
  await expect(page.getByText('We are moving house')).toBeHidden();
  await expect(login).toBeEnabled();
  await login.click();
  await expect(homeTab(page)).toBeVisible();
});
