/*
 * Checks that a reset drops a clock that was set before and dates the default world by the real
 * day.
 */
import type { JsonTime } from '../world/world';
import { startLocalCloud } from '../server';

it('begins anew today, also after its clock was set', async () => {
  const cloud = await startLocalCloud();
  const order = (name: string, body: object) =>
    fetch(`${cloud.url}/control/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
  await order('clock', { now: '2031-01-01T08:00:00Z' });
  await order('reset', {});
  const company = await (await fetch(`${cloud.url}/control/documents/groups/birch`)).json();
  await cloud.stop();

  const { startTimestamp, endTimestamp } = company.teamChallenge as Record<string, JsonTime>;
  // Both limits are compared with this machine's clock. Had the offset to 2031 survived the reset,
  // a challenge dated by it would not have started yet.
  expect(new Date(startTimestamp!.time).getTime()).toBeLessThan(Date.now());
  expect(new Date(endTimestamp!.time).getTime()).toBeGreaterThan(Date.now());
});
