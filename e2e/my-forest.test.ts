/*
 * Checks the forest summary for users of different project providers. A table holds the user's
 * data, the provider's content and the expected texts, and the loop makes one test from each
 * entry. The provider's `uid` is also written to the user's main group, which ties the two
 * together.
 */
import { beginInFernhill } from './fernhill';
import { expect, test } from './journey';

test.use({ timezoneId: 'Europe/Berlin', permissions: ['notifications'] });

/**
 * Wraps plain project attributes in the nested form of the content service, with ids counted from
 * 1.
 */
const provider = (uid: string, projects: object[], figures: string[] = []) => ({
  uid,
  kpis: figures.map((figure) => ({ uid: figure })),
  projects: { data: projects.map((attributes, index) => ({ id: index + 1, attributes })) },
  buy_option: false,
});

const NOTHING_YET = 'You haven’t planted any trees yet.';

// In the first case, 30 m² at 50 kg each make 1500 kg, shown as 1.5 t, and 30 + 2 gives the 32 m²;
// Kenya's 5 are left out. Projects without plantings still get a row with 0.
for (const { who, user, attributes, tab, texts, rows } of [
  {
    who: 'restores habitat',
    user: { offset: { farnham_heath: 30, loch_leven: 2, KENYA: 5 } },
    attributes: provider(
      'rspb',
      [
        { uid: 'farnham_heath', cost: 10, kpis: [{ uid: 'carbon-captured', calculation: 50 }] },
        { uid: 'loch_leven', cost: 10 },
      ],
      ['carbon-captured', 'habitats-restored'],
    ),
    tab: 'My Restoration',
    texts: ['Mia’s Restoration Summary', '1.5 t CO₂', '32 m²', 'Available Seedlings'],
    rows: [
      '30 m² In Farnham Heath / 1.5 t',
      '2 m² In Loch Leven / · 2 kg',
      '0 m² In Middleton Lakes / · 0 kg',
    ],
  },
  {
    who: 'plants with the foundation and counts in pounds',
    user: { offset: { ruegen_1: 7, KENYA: 5 }, usesMetricSystem: false },
    attributes: provider('ilvane-halden-stiftung', [{ uid: 'ruegen_1', cost: 10 }]),
    tab: 'My Forest',
    texts: ['Mia’s Forest Summary', 'Trees Planted', '175 lb CO2', 'Seedlings'],
    rows: ['7 m² In Rügen 1 / · 87.5 kg', '0 m² In Rügen 2 / · 0 kg'],
  },
  {
    who: 'has nothing yet',
    user: { offset: {} },
    attributes: provider('zuze', []),
    tab: 'My Forest',
    texts: [NOTHING_YET, '0 kg CO2'],
    rows: ['Madagascar', 'Nepal', 'Mozambique', 'Kenya', 'Honduras', 'Haiti', 'Indonesia', 'Nicaragua'].map(
      (place) => `0 trees in ${place} · 0 kg`,
    ),
  },
])
  test(`the summary of somebody who ${who}`, async ({ page, preview }) => {
    await beginInFernhill(page, preview, {
      reviewed: ['09', '10', '11'],
      content: { 'project-providers': [{ id: 1, attributes }] },
      changes: { 'users/u1': user, 'groups/g-main': { projectProvider: attributes.uid } },
    });
    // The tab's name depends on the provider, so either word is accepted.
    await page.getByRole('tab', { name: /Forest|Restoration/ }).click();
    await page.getByRole('tab', { name: tab }).click();
    for (const text of texts) await expect(page.getByText(text).first()).toBeVisible();
    await expect(page.getByText(NOTHING_YET)).toHaveCount(texts.includes(NOTHING_YET) ? 1 : 0);
    // The pattern picks out the rows, as totals end in "CO₂" or "CO2". Comparing with a list also
    // fixes their number and order.
    await expect(page.getByText(/ (in|In) .* (kg|t)$/)).toHaveText(rows);
    await expect(page.getByRole('button', { name: 'Visit' })).toHaveCount(rows.length);
    await expect(page.getByRole('heading', { name: 'Buy Seedlings To Remove CO2' })).toHaveCount(0);
  });
