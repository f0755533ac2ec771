import { Router } from 'express';
import { readSettings } from '../../libs/mobile/platform/settings/schema';
import { Refusal } from '../cloud';

/** As long as the film that `npm run draw` makes. */
const SECONDS = 8;

const PLAYLIST = `#EXTM3U
#EXT-X-VERSION:3
#EXT-X-TARGETDURATION:${SECONDS}
#EXTINF:${SECONDS},
/art/growing.mp4
#EXT-X-ENDLIST
`;

/** The streaming service with a film about each project. Here they all show the same one. */
export function videos(): Router {
  const router = Router();
  const projects = Object.entries(readSettings({}).PROJECT_VIDEOS);

  function projectOf(video: string): string {
    const [project] = projects.find(([, id]) => id === video) ?? [];
    if (!project) throw new Refusal(404, 'There is no such video');
    return project;
  }

  router.get('/videos/:id.m3u8', ({ params }, response) => {
    projectOf(params.id);
    response.type('application/vnd.apple.mpegurl').send(PLAYLIST);
  });
  router.get('/videos/:id/thumbnail.png', ({ params }, response) =>
    response.sendFile(`project-${projectOf(params.id)}.png`, {
      root: 'local-cloud/sample/art',
      maxAge: '1d',
    }),
  );
  return router;
}
