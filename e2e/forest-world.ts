import { expect, type Locator, type Page } from '@playwright/test';
import type { Preview } from '../local-cloud/preview';
import { beginInFernhill } from './fernhill';

/** Where each project lies: latitude and longitude. */
const PROJECTS = {
  Madagascar: [-17.2, 46],
  Nepal: [27.6, 85.1],
  Mozambique: [-24.2, 33.6],
  Kenya: [-1.2, 36.6],
  Honduras: [15.2, -87],
  Haiti: [19.1, -72.1],
  Indonesia: [-1.3, 116],
  Nicaragua: [12.9, -85.9],
};

const provider = {
  uid: 'zuze',
  lat: 4,
  lng: 20,
  projects: {
    data: Object.entries(PROJECTS).map(([name, [lat, lng]], index) => ({
      id: index + 1,
      attributes: { uid: name.toUpperCase(), name, cost: 10, lat, lng },
    })),
  },
};

const pack = (amount: number, euro: number) => ({ amount, offset: amount * 1250, prices: { eu: euro } });

/** Mia has planted three trees, and can plant two more. */
const DOCUMENTS = {
  'users/u1': { offset: { seedlings: 25, MADAGASCAR: 3 } },
  'seedlings/p1': {
    id: 'p1',
    uid: 'u1',
    amount: -30,
    cost: 10,
    offsetProject: 'MADAGASCAR',
    timestamp: new Date('2025-05-02T12:00:00+02:00'),
  },
  'seedlings/allSeedlings': { MADAGASCAR: 1204 },
  'products/pack10': pack(10, 5),
  'products/pack50': pack(50, 20),
  'products/pack100': pack(100, 35),
  'pricing/countries': { de: 'eu', rest: 'eu' },
  'pricing/regions': { eu: { currency: 'eur', vat: 0.19 } },
};

/** Waits until the map has flown to a planting: its first tree is then in the middle of a screen `width` wide. */
export const arriveAt = (planting: Locator, width = 390) =>
  expect.poll(async () => Math.round((await planting.boundingBox())!.x)).toBe((width - 44) / 2);

/** Signs Mia in at Fernhill, with today's review done, and opens the forest. */
export async function beginInForest(page: Page, preview: Preview, changes: Record<string, object> = {}) {
  await beginInFernhill(page, preview, {
    reviewed: ['09', '10', '11'],
    content: { 'project-providers': [{ id: 1, attributes: provider }] },
    changes: { ...DOCUMENTS, ...changes },
  });
  await page.getByRole('tab', { name: 'Forest' }).click();
}
