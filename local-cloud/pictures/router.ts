/*
 * Answers the storage requests of the Firebase library and keeps pictures in
 * `cloud.state.pictures`, by path. A small picture arrives in one request; a large one first opens
 * an upload and then sends pieces to the address it was given. Both ways end in `keep`, which
 * stores the picture under a new token. Writing and deleting need an owner, while reading needs
 * the current token or a signed-in user.
 */
import { randomUUID } from 'node:crypto';
import { type Request, Router } from 'express';
import { accountOf } from '../accounts/tokens';
import { type Cloud, type Picture, Refusal } from '../cloud';

/** What the app says about a picture that it uploads. */
type Description = Partial<Pick<Picture, 'contentType' | 'cacheControl'>>;

/** A large picture on its way; it comes in pieces. */
interface Upload {
  path: string;
  description: Description;
  /**
   * The bytes so far, without gaps; the length is what the sender is told has arrived.
   */
  received: Buffer;
  /**
   * Stays true once set, so later questions about the upload still get "final".
   */
  isComplete: boolean;
}

/** The two parts of a small picture's upload: what the app says about it, and the picture. */
function readParts(body: Buffer): { description: Description; data: Buffer } {
  // The body's first line is the boundary itself, dashes included, so the request's headers are
  // not needed to find it.
  const boundary = body.subarray(0, body.indexOf('\r\n'));
  // A part's headers end at an empty line; the 4 skips its "\r\n\r\n". If that begins at byte 9,
  // the content starts at 13.
  const contentAfter = (position: number) => body.indexOf('\r\n\r\n', position) + 4;
  const second = body.indexOf(boundary, boundary.length);
  // The last boundary closes the body, and the 2 drops the line break before it, which is not part
  // of the picture. The description keeps its own line break, which `JSON.parse` ignores.
  return {
    description: JSON.parse(body.subarray(contentAfter(0), second).toString()),
    data: body.subarray(contentAfter(second), body.lastIndexOf(boundary) - 2),
  };
}

/** The picture service, as the official library speaks to it. */
export function pictures(cloud: Cloud): Router {
  const router = Router();
  const uploads = new Map<string, Upload>();

  const senderOf = (request: Request) =>
    accountOf(cloud, 'identity', request.get('authorization')?.replace('Firebase ', ''))?.uid;

  /** Users may write their own pictures, and leads those of their groups. */
  function mustBeAllowedToWrite(request: Request, path: string) {
    const uid = senderOf(request);
    if (!uid) throw new Refusal(401, 'Nobody is signed in');
    // "images/groups/otters/a.jpg" gives "groups" and "otters", so the admins of that group may
    // write. A path that does not match leaves `id` undefined, and no uid equals that. An unknown
    // group has no owners at all. Both end in 403.
    const [, kind, id] = path.match(/^images\/(users|groups)\/([^/]+)\/./) ?? [];
    const owners =
      kind === 'groups' ? cloud.documents.get<{ admins?: string[] }>(`groups/${id}`)?.admins : [id];
    if (!owners?.includes(uid)) throw new Refusal(403, 'This picture is not yours to change');
    cloud.log({ method: request.method, path: `/${path}`, uid });
  }

  function pictureAt(path: string): Picture {
    const picture = cloud.state.pictures[path];
    if (!picture) throw new Refusal(404, 'There is no such picture');
    return picture;
  }

  // `size` counts the decoded bytes, not the stored characters: "Zmlyc3Q=" counts as 5.
  function metadata(path: string) {
    const { contentType, cacheControl, token, data, updated } = pictureAt(path);
    return {
      name: path,
      bucket: 'sylva',
      contentType,
      cacheControl,
      downloadTokens: token,
      size: String(Buffer.byteLength(data, 'base64')),
      generation: String(Date.parse(updated)),
      metageneration: '1',
      timeCreated: updated,
      updated,
    };
  }

  // The new token makes addresses handed out for an earlier picture at this path invalid. The
  // picture must be stored before `metadata` runs, as that reads it back.
  function keep(path: string, { contentType = 'image/jpeg', cacheControl }: Description, data: Buffer) {
    cloud.state.pictures[path] = {
      contentType,
      cacheControl,
      token: randomUUID(),
      data: data.toString('base64'),
      updated: cloud.now().toISOString(),
    };
    cloud.changed();
    return metadata(path);
  }

  // Registered before the routes, so a failure comes before anything is stored. Express strips the
  // mount path from `request.path`, hence `baseUrl` in front.
  router.use('/v0/b', async (request, _response, next) => {
    await cloud.mayFail(request.baseUrl + request.path);
    next();
  });

  router.post('/v0/b/:bucket/o', (request, response) => {
    const path = String(request.query.name);
    mustBeAllowedToWrite(request, path);
    if (request.get('x-goog-upload-protocol') === 'multipart') {
      const { description, data } = readParts(request.body);
      return void response.json(keep(path, description, data));
    }
    // From here on the body is only the description. Nothing is visible under the path until the
    // upload is finalized.
    const id = randomUUID();
    uploads.set(id, { path, description: request.body, received: Buffer.alloc(0), isComplete: false });
    response
      .set({ 'X-Goog-Upload-Status': 'active', 'X-Goog-Upload-URL': `${cloud.url}/v0/b/uploads/${id}` })
      .end();
  });

  router.post('/v0/b/uploads/:id', (request, response) => {
    const upload = uploads.get(request.params.id);
    if (!upload) throw new Refusal(404, 'There is no such upload');
    // One header can carry several commands, such as "upload, finalize", so each is looked for
    // separately.
    const command = request.get('x-goog-upload-command') ?? '';
    if (command.includes('upload')) {
      // A piece that is sent again, because its answer got lost, takes the place of the first.
      const before = upload.received.subarray(0, Number(request.get('x-goog-upload-offset')));
      // With 300 bytes received, a piece at offset 200 keeps the first 200 and replaces the rest.
      upload.received = Buffer.concat([before, request.body]);
    }
    upload.isComplete ||= command.includes('finalize');
    response.set({
      'X-Goog-Upload-Status': upload.isComplete ? 'final' : 'active',
      'X-Goog-Upload-Size-Received': String(upload.received.length),
    });
    if (!command.includes('finalize')) return void response.end();
    response.json(keep(upload.path, upload.description, upload.received));
  });

  router
    .route('/v0/b/:bucket/o/:path')
    .get((request, response) => {
      // The library encodes the slashes, so the whole path fits into one segment and Express
      // decodes it.
      const { path } = request.params;
      const { contentType, cacheControl = 'private, max-age=0', token, data } = pictureAt(path);
      const wantsPicture = request.query.alt === 'media';
      // An image element cannot send a sign-in header, so the token in the address has to do. It
      // opens only the picture; the metadata needs a signed-in user.
      if (!(wantsPicture && request.query.token === token) && !senderOf(request))
        throw new Refusal(403, 'This address is not valid any more');
      if (!wantsPicture) return void response.json(metadata(path));
      response.set({ 'Content-Type': contentType, 'Cache-Control': cacheControl });
      response.send(Buffer.from(data, 'base64'));
    })
    .delete((request, response) => {
      const { path } = request.params;
      mustBeAllowedToWrite(request, path);
      // Called only for its 404 when there is nothing to delete.
      pictureAt(path);
      delete cloud.state.pictures[path];
      cloud.changed();
      response.status(204).end();
    });
  return router;
}
