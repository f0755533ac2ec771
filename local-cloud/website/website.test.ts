/*
 * Fetches the addresses that the settings name for pages, pictures and films from a fresh local
 * cloud, and expects status 200 from each.
 */
import { readSettings } from '../../libs/mobile/platform/settings/schema';
import { startLocalCloud } from '../server';

it('has every page and picture that the settings name', async () => {
  const cloud = await startLocalCloud({ world: {} });
  const settings = readSettings({ CLOUD_PORT: new URL(cloud.url).port });
  const addresses = [
    settings.WEBSITE_URL,
    settings.TERMS_URL,
    settings.PRIVACY_URL,
    settings.PLANTING_PARTNER_URL,
    settings.INVITE_IMAGE_URL,
    settings.TUTORIAL_VIDEO_URL,
    settings.TUTORIAL_VIDEO_URL_QUENDA,
    settings.TUTORIAL_IMAGE_URL,
    ...settings.FAQ_FOOTNOTE_URLS,
  ];
  const answers = await Promise.all(
    addresses.map(async (address) => [address, (await fetch(address)).status]),
  );
  // Stops before the check, so that a failed expectation leaves no cloud running.
  await cloud.stop();
  // Comparing the list itself makes a failure show the addresses and their statuses.
  expect(answers.filter(([, status]) => status !== 200)).toEqual([]);
});
