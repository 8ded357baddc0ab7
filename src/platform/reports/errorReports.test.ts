/*
 * Fills the trail with far more than a report may hold, sends one error to a local server and
 * checks what arrived.
 */
import { afterAll, expect, test, vi } from 'vitest';
import { startPageServer } from '../../../tests/pageServer';
import { addBreadcrumb, sendErrorReport, startErrorReports } from './errorReports';

const server = await startPageServer();
server.answer('/errors', { body: {} });
afterAll(server.close);

test('a long trail is cut at its old end, so that the report can outlive the page', async () => {
  startErrorReports({
    dsn: `${location.origin}/errors`,
    environment: 'test',
    release: '1',
    filterBreadcrumb: (breadcrumb) => breadcrumb,
  });
  for (let step = 1; step <= 50; step++) {
    // Each breadcrumb takes about 1,580 characters as JSON, so 50 make some 79,000, and 12 fit
    // into the trail's 20,000.
    addBreadcrumb({ message: `step ${step}`, data: { query: 'q'.repeat(1500) } });
  }
  sendErrorReport(new Error('Broken'), { level: 'error' });

  await vi.waitFor(() => expect(server.received('/errors')).toHaveLength(1));
  const body = server.received('/errors')[0]?.body ?? '';
  // Leaves room for the stack and other fields beside the trail.
  expect(body.length).toBeLessThan(30_000);
  const { breadcrumbs } = JSON.parse(body);
  expect(breadcrumbs.at(-1).message).toBe('step 50');
  expect(breadcrumbs.length).toBeGreaterThan(10);
});
