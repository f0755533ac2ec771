/*
 * Carries the app's requests over Node's real network and reports their progress as the events
 * that React Native expects: headers, then data, then completion. `start` ties a request to its
 * handlers, which turn what Node delivers into these events, and a connection can be told to break
 * answers off on the way. Bytes of binary answers stay here under an id, and the app holds only
 * that id with an offset and a size. The blob and file reader modules work on the same store, so
 * they can read what a request has brought.
 */
import { Buffer } from 'node:buffer';
import { readFileSync } from 'node:fs';
import * as http from 'node:http';
import * as https from 'node:https';
import { fileURLToPath } from 'node:url';
import type { System } from '../specs';
import type { Engine } from './engine';
import type { Modules } from './native-modules';

/** What may happen to requests on their way. */
export interface Connection {
  /** Answers from these addresses break off after their headers. */
  breaksWithin?: RegExp;
  /** The addresses that could not be reached, or not to the end */
  failed: string[];
}

/**
 * `begin` comes before any `part`, and `end` or `fail` closes the request. `fail` can also come
 * without `begin`, when no answer arrives.
 */
interface Handlers {
  begin: (status: number, headers: http.IncomingHttpHeaders) => void;
  part: (bytes: Buffer) => void;
  end: () => void;
  fail: (error: Error) => void;
}

interface Query {
  method: string;
  url: string;
  headers: Record<string, string> | [string, string][];
  data: Body;
  responseType: 'text' | 'blob' | 'base64';
  incrementalUpdates: boolean;
}

/**
 * A window into stored bytes: offset 2 and size 3 mean bytes 2, 3 and 4.
 */
interface BlobPart {
  blobId: string;
  offset: number;
  size: number;
  type?: string;
}

interface Body {
  string?: string;
  base64?: string;
  blob?: BlobPart;
}

const LOST = 'The network connection was lost.';

/** Sends a real request. Returns a function that aborts it. */
function send(url: string, method: string, headers: Record<string, string>, body: Buffer, on: Handlers) {
  const request = (url.startsWith('https') ? https : http).request(url, { method, headers }, (answer) => {
    on.begin(answer.statusCode ?? 0, answer.headers);
    answer.on('data', on.part).on('end', on.end).on('error', on.fail);
  });
  request.on('error', on.fail);
  request.end(body);
  return () => request.destroy();
}

function readFile(url: string, on: Handlers) {
  try {
    const bytes = readFileSync(fileURLToPath(url));
    // A file has no status of its own, so 200 makes it look like an answer that succeeded.
    on.begin(200, {});
    on.part(bytes);
    on.end();
  } catch (error) {
    on.fail(error as Error);
  }
  // The file has been read by now, so there is nothing left to abort.
  return () => {};
}

/**
 * The app gets the real status and headers, but no data. The real end is swallowed too, since it
 * would report success before the failure that follows 50 ms later.
 */
const breakOff = (on: Handlers, { after }: Engine): Handlers => ({
  ...on,
  begin: (...beginning) => {
    on.begin(...beginning);
    after(() => on.fail(new Error(LOST)), 50);
  },
  part() {},
  end() {},
});

/** The native modules that send requests and keep their binary data. */
export function networkModules(
  system: System,
  engine: Engine,
  connection: Connection,
  emit: (event: string, value: unknown) => void,
): { modules: Modules; abortAll: () => void } {
  const running = new Map<number, () => void>();
  const blobs = new Map<string, Buffer>();
  // The result shares memory with the stored bytes. An unknown or released id gives empty bytes
  // instead of an error.
  const blobOf = ({ blobId, offset, size }: BlobPart) =>
    blobs.get(blobId)?.subarray(offset, offset + size) ?? Buffer.alloc(0);
  // A blob goes before base64, and base64 before text. A body with none of them is sent empty.
  const bytesOf = ({ string, base64, blob }: Body) => {
    if (blob) return blobOf(blob);
    return base64 === undefined ? Buffer.from(string ?? '') : Buffer.from(base64, 'base64');
  };

  function start(id: number, { method, url, headers, data, responseType, incrementalUpdates }: Query) {
    const parts: Buffer[] = [];
    // An error of null tells the app that the request has succeeded.
    const end = (error: string | null) => {
      running.delete(id);
      emit('didCompleteNetworkResponse', [id, error, false]);
    };
    const on: Handlers = {
      begin: (status, answered) =>
        emit('didReceiveNetworkResponse', [
          id,
          status,
          Object.fromEntries(Object.entries(answered).map(([name, value]) => [name, String(value)])),
          url,
        ]),
      part: (bytes) => {
        // Text that is passed on at once is not collected, so `all` is empty at the end and the
        // same text is not sent twice.
        if (incrementalUpdates && responseType === 'text')
          emit('didReceiveNetworkIncrementalData', [id, bytes.toString(), 0, 0]);
        else parts.push(bytes);
      },
      end: () => {
        const all = Buffer.concat(parts);
        const blobId = `answer-${id}`;
        if (responseType === 'blob') blobs.set(blobId, all);
        // An empty blob is still reported, because the app needs its id, while an empty text needs
        // no event.
        if (responseType === 'blob' || all.length)
          emit('didReceiveNetworkData', [
            id,
            responseType === 'blob'
              ? { blobId, offset: 0, size: all.length }
              : all.toString(responseType === 'base64' ? 'base64' : 'utf8'),
          ]);
        end(null);
      },
      fail: (error) => {
        connection.failed.push(url);
        end(error.message || LOST);
      },
    };
    const handlers = connection.breaksWithin?.test(url) ? breakOff(on, engine) : on;
    // Headers can come as pairs or as an object, and Node is given an object in both cases.
    const named = Array.isArray(headers) ? Object.fromEntries(headers) : headers;
    running.set(
      id,
      url.startsWith('file:') ? readFile(url, handlers) : send(url, method, named, bytesOf(data), handlers),
    );
  }

  let lastId = 0;
  // On iOS the native side chooses the id and tells it to the app through a callback. On Android
  // the app chooses the id and passes the query as separate values.
  const sendRequest =
    system === 'ios'
      ? (query: Query, tellId: (id: number) => void) => {
          lastId += 1;
          const id = lastId;
          // Queued before the request starts. Events wait in the same queue, so the app knows the
          // id before it hears of the request, even for a file that is read at once.
          engine.after(() => tellId(id));
          start(id, query);
        }
      : (
          method: string,
          url: string,
          id: number,
          headers: Query['headers'],
          data: Body,
          responseType: Query['responseType'],
          incrementalUpdates: boolean,
        ) => start(id, { method, url, headers, data, responseType, incrementalUpdates });

  const modules: Modules = {
    Networking: {
      sendRequest,
      // For a request that has already ended, nothing happens.
      abortRequest: (id: number) => running.get(id)?.(),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
      // The parts are copied into new bytes, so the new blob outlives the release of those it was
      // made from.
      createFromParts: (
        parts: ({ type: 'string'; data: string } | { type: 'blob'; data: BlobPart })[],
        id: string,
      ) =>
        void blobs.set(
          id,
          Buffer.concat(
            parts.map((part) => (part.type === 'string' ? Buffer.from(part.data) : blobOf(part.data))),
          ),
        ),
      release: (id: string) => void blobs.delete(id),
    },
    FileReaderModule: {
      readAsText: (blob: BlobPart) => blobOf(blob).toString(),
      readAsDataURL: (blob: BlobPart) =>
        `data:${blob.type || 'application/octet-stream'};base64,${blobOf(blob).toString('base64')}`,
    },
  };
  // Without this, requests still under way would go on after the phone is turned off.
  return { modules, abortAll: () => running.forEach((abort) => abort()) };
}
