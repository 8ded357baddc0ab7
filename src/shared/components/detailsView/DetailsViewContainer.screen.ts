/*
 * Drives the details kit page in a browser to check the collapsing header, the back button,
 * copying and the accordion. Elements are looked up inside the captured frame, while heights and
 * positions come from their bounding boxes. Polling gives the header time to settle after each
 * scroll.
 */
import { expect, test } from '../../../../tests/screenTest';

const prefix = 'com.kestrane.payments.app:id';

test('the header shrinks as the body scrolls, and grows back', async ({ page }) => {
  await page.goto('/kit/DetailsViews');
  const frame = page.getByTestId('Captured');
  const body = frame.getByTestId(`${prefix}/content-scroll-view`);
  const title = frame.getByText('Payment Amount');
  // The body starts where the header ends, so the distance between their tops is the header's
  // height. A missing box gives null, which the poll tries again.
  const headerHeight = async () => {
    const [frameBox, bodyBox] = [await frame.boundingBox(), await body.boundingBox()];
    return bodyBox && frameBox && Math.round(bodyBox.y - frameBox.y);
  };
  const scrollTo = (offset: number) =>
    body.evaluate((element, top) => {
      element.scrollTop = top;
    }, offset);

  // Paddings of 2 and 2, a row of 48 and a title of 18 make 70; without the title 52 remain.
  await expect.poll(headerHeight).toBe(70);
  const banner = frame.locator('svg').first();
  const bannerPlace = await banner.boundingBox();
  await scrollTo(200);
  await expect.poll(headerHeight).toBe(52);
  expect(await banner.boundingBox()).toEqual(bannerPlace);
  // The opacity sits on the view around the text, hence the step up to the parent.
  await expect(title.locator('..')).toHaveCSS('opacity', '0');
  await scrollTo(0);
  await expect.poll(headerHeight).toBe(70);
  await expect(title.locator('..')).toHaveCSS('opacity', '1');

  // The button answers to a finger that lands beside its icon.
  const icon = await frame.getByRole('button', { name: 'Go back' }).boundingBox();
  await page.touchscreen.tap((icon?.x ?? 0) - 8, (icon?.y ?? 0) - 8);
  await expect(page.getByText('Went back')).toBeVisible();
});

test('a section copies its texts and opens its accordion above the row that was pressed', async ({
  page,
}) => {
  await page.goto('/kit/DetailsViews');
  const frame = page.getByTestId('Captured');

  await frame.getByTestId(`${prefix}/subtitle-icon-pay_KyzR5h2ZpQ91`).click();
  await expect(frame.getByText('Copied pay_KyzR5h2ZpQ91')).toBeVisible();

  const accordion = frame.getByRole('button', { name: 'Method and fees' });
  await expect(frame.getByText('UPI')).toBeHidden();
  await accordion.click();
  await expect(accordion).toHaveAttribute('aria-expanded', 'true');
  const [content, row] = [
    await frame.getByText('UPI').boundingBox(),
    await accordion.boundingBox(),
  ];
  // A smaller y is higher on the page, so the opened content must stand above its button.
  expect(content?.y).toBeLessThan(row?.y ?? 0);

  await accordion.click();
  await expect(frame.getByText('Collapsed')).toBeVisible();
  await expect(frame.getByText('UPI')).toBeHidden();
});
