/*
 * Answers a question about a new bank account in words alone, then checks that its card is gone
 * and what the server was sent.
 */
import { button, field } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

test('a question about a new account can be answered without a cheque', async ({
  page,
  sandbox,
}) => {
  // A locator searches the page anew at each use, so this one serves both to open the card and to
  // see that it has gone.
  const card = page.getByText('Incomplete bank account details');
  await signIn(page, demoSignIns.ownerOfTwo);
  await card.click();
  await expect(page.getByText('The name on the cheque can’t be read.')).toBeVisible();
  await button(page, 'Add comment').click();
  const comment = 'The account is in the name of my sister, who owns half of the tea house.';
  await field(page, 'Write your issue').fill(comment);
  await button(page, 'Save And Verify').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(card).toBeHidden();

  const { requests } = await sandbox.received();
  // Without a cheque the documents go as an empty list.
  expect(requests).toContainEqual(
    expect.objectContaining({
      field: 'merchantWorkflowClarificationSubmit',
      variables: {
        clarificationReason: comment,
        documentIds: [],
        workflow: 'MERCHANT_BANK_DETAILS_UPDATE',
      },
    }),
  );
});
