/*
 * Drives the date pickers of the kit page in a browser, with the clock set so that "today" is
 * known. Each test opens a picker by the name of its button, presses days by their spoken names
 * and reads the applied days as text on the page. The helpers below return locators or clicks, so
 * a test reads as the steps of a user.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../../../../tests/screenTest';

// A Friday.
const NOW = new Date('2024-03-15T10:00:00+05:30');

test.beforeEach(async ({ page }) => {
  // The clock has to be in place before the page loads, or the page could read the real date
  // first.
  await page.clock.install({ time: NOW });
  await page.goto('/kit/DatePickers');
});

const open = (page: Page, name: string) => page.getByRole('button', { name }).click();
/**
 * Without `exact`, '2 March 2024' would also match the 12th and the 22nd.
 */
const day = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const apply = (page: Page) => page.getByRole('button', { name: 'Apply' }).click();

test('a span is picked, shown again and cleared', async ({ page }) => {
  await open(page, 'Any days until today');
  const sheet = page.getByRole('dialog');
  // An empty field shows its placeholder, so two of them mean that neither end is chosen.
  await expect(sheet.getByText('YYYY')).toHaveCount(2);
  await expect(day(page, '16 March 2024')).toBeDisabled();

  // An earlier second day begins the span anew.
  await day(page, '10 March 2024').click();
  // The 5th lies before the 10th, so it becomes the new first day and the 12th then ends the span.
  await day(page, '5 March 2024').click();
  await day(page, '12 March 2024').click();
  await apply(page);
  await expect(sheet).toBeHidden();
  await expect(page.getByText('2024-03-05 to 2024-03-12')).toBeVisible();

  await open(page, 'Any days until today');
  // The 5th to the 12th are eight days, both ends included.
  await expect(sheet.locator('[aria-pressed=true]')).toHaveCount(8);
  await page.getByRole('button', { name: 'Clear' }).click();
  await expect(sheet.getByText('YYYY')).toHaveCount(2);
  // Leaving without Apply must keep the span applied before, although the form was cleared.
  await page.keyboard.press('Escape');
  await expect(page.getByText('2024-03-05 to 2024-03-12')).toBeVisible();

  await open(page, 'Any days until today');
  await expect(sheet.locator('[aria-pressed=true]')).toHaveCount(8);
  await page.getByRole('button', { name: 'Clear' }).click();
  // Clear counts only once it is applied, and then the text goes away.
  await apply(page);
  await expect(page.getByText('2024-03-05 to 2024-03-12')).toBeHidden();
});

test('a span ends within its limit until it is cleared', async ({ page }) => {
  await open(page, 'At most a week');
  await day(page, '4 March 2024').click();
  // The first day counts towards the week: from the 4th, the seventh day is the 10th.
  await expect(day(page, '10 March 2024')).toBeEnabled();
  await expect(day(page, '11 March 2024')).toBeDisabled();

  await page.getByRole('button', { name: 'Clear' }).click();
  // Clear lifts the limit set by the 4th, so the 11th can be pressed again. Pressed twice, it is
  // both the first and the last day.
  await day(page, '11 March 2024').click();
  await day(page, '11 March 2024').click();
  await apply(page);
  await expect(page.getByText('2024-03-11 to 2024-03-11')).toBeVisible();
});

// One press selects the whole week or month around it, cut off at today. The week of Monday the
// 11th runs from the 10th to the 16th but ends on the 15th.
for (const { picker, pressed, span } of [
  { picker: 'Whole weeks', pressed: '6 March 2024', span: '2024-03-03 to 2024-03-09' },
  { picker: 'Whole weeks', pressed: '11 March 2024', span: '2024-03-10 to 2024-03-15' },
  { picker: 'Whole months', pressed: '2 March 2024', span: '2024-03-01 to 2024-03-15' },
]) {
  test(`${picker}: ${pressed} gives ${span}`, async ({ page }) => {
    await open(page, picker);
    await day(page, pressed).click();
    await apply(page);
    await expect(page.getByText(span)).toBeVisible();
  });
}

test('the calendar is used by keyboard, into the month before', async ({ page }) => {
  await open(page, 'Any days until today');
  await day(page, '15 March 2024').focus();
  // Three weeks up from 15 March lead over the 8th and the 1st to 23 February, as 2024 is a leap
  // year. Enter starts the span there and, one day to the right, ends it.
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowUp', 'Enter', 'ArrowRight', 'Enter']) {
    await page.keyboard.press(key);
  }
  await apply(page);
  await expect(page.getByText('2024-02-23 to 2024-02-24')).toBeVisible();
});

test('early in a month the days before it are in view', async ({ page }) => {
  await page.clock.setSystemTime(new Date('2024-03-02T10:00:00+05:30'));
  // Loading again makes the page start out from the new date.
  await page.reload();
  await open(page, 'Any days until today');
  await expect(page.getByRole('dialog', { name: 'Date' })).toBeVisible();
  await expect(day(page, '2 March 2024')).toBeInViewport();
  await expect(day(page, '20 February 2024')).toBeInViewport();
});

test('a low window leaves room for the buttons', async ({ page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await open(page, 'Any days until today');
  // A ratio of 1 asks for the whole button, not just an edge of it.
  await expect(page.getByRole('button', { name: 'Apply' })).toBeInViewport({ ratio: 1 });
  await day(page, '12 March 2024').click();
  await day(page, '13 March 2024').click();
  await apply(page);
  await expect(page.getByText('2024-03-12 to 2024-03-13')).toBeVisible();
});

test('a long way back, only the months near the view are there', async ({ page }) => {
  await open(page, 'Any days until today');
  // Wheel turns go to whatever is under the pointer, so it must rest on the calendar.
  await day(page, '15 March 2024').hover();
  // Matches month titles such as "March 2024" but no day names, which begin with a number.
  const months = page.getByRole('dialog').getByText(/^[A-Z][a-z]+ \d{4}$/);
  for (let turn = 0; turn < 20; turn++) {
    await page.mouse.wheel(0, -900);
    // One of the five names stays above the weeks.
    expect(await months.count()).toBe(5);
  }
  await expect(months.filter({ hasText: '2024' })).toHaveCount(0);
});

test('one day is picked, from today on', async ({ page }) => {
  await open(page, 'Expiry date');
  await expect(page.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await expect(day(page, '14 March 2024')).toBeDisabled();
  await day(page, '20 March 2024').click();
  await day(page, '22 March 2024').click();
  // The text check fails if more than one day is pressed, so it also proves that the 22nd replaced
  // the 20th.
  await expect(page.getByRole('dialog').locator('[aria-pressed=true]')).toHaveText('22');
  await apply(page);
  await expect(page.getByText('2024-03-22')).toBeVisible();
});
