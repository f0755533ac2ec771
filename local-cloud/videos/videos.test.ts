/*
 * Starts one local cloud for all its tests and follows the settings' video addresses on it: from
 * playlist to film, and to the poster.
 */
import { readSettings } from '../../libs/mobile/platform/settings/schema';
import { type LocalCloud, startLocalCloud } from '../server';

let cloud: LocalCloud;
beforeAll(async () => {
  cloud = await startLocalCloud({ world: {} });
});
afterAll(() => cloud.stop());

/**
 * A function, since `cloud` has no value until `beforeAll` has run. The port leads the addresses
 * to this cloud.
 */
const settings = () => readSettings({ CLOUD_PORT: new URL(cloud.url).port });

it('has a film and a picture of its own for every project that the settings name', async () => {
  const { PROJECT_VIDEOS, VIDEO_STREAM_URL, VIDEO_POSTER_URL } = settings();
  const posters = await Promise.all(
    Object.values(PROJECT_VIDEOS).map(async (id) => {
      const stream = `${VIDEO_STREAM_URL}/${id}.m3u8`;
      const playlist = (await (await fetch(stream)).text()).split('\n');
      // Leaves the film's path: tags begin with `#`, and the playlist's last line break yields an
      // empty line.
      const segments = playlist.filter((line) => line && !line.startsWith('#'));
      expect(segments).toHaveLength(1);
      const film = await fetch(new URL(segments[0]!, stream));
      expect(film.headers.get('content-type')).toBe('video/mp4');

      const poster = await fetch(`${VIDEO_POSTER_URL}/${id}/thumbnail.png?fit_mode=smartcrop&time=3`);
      expect(poster.headers.get('content-type')).toBe('image/png');
      return Buffer.from(await poster.arrayBuffer()).toString('base64');
    }),
  );
  // Equal pictures would fall together in the set, so this needs seven different ones.
  expect(new Set(posters).size).toBe(7);
});

it.each(['nowhere.m3u8', 'nowhere/thumbnail.png'])('does not know %s', async (path) => {
  expect((await fetch(`${settings().VIDEO_STREAM_URL}/${path}`)).status).toBe(404);
});
