/*
 * Answers queries on the collections in the cloud's state, in a fixed order: filter, sort, cut out
 * the page, then drop related entries that were not asked for. Filtering comes before `populate`,
 * so a request can filter by a relation that its answer leaves out.
 */
import { type RequestHandler, Router } from 'express';
import type { Cloud, ContentEntry } from '../cloud';
import { matches } from './matches';
import { populate } from './populate';

/**
 * All values are text, and the nesting relies on a query parser that turns brackets into records.
 */
interface Wanted {
  publicationState?: 'preview';
  filters?: object;
  populate?: Record<string, string>;
  sort?: string;
  pagination?: { page?: string; pageSize?: string };
}

const PAGE_SIZE = 25;

const needsKey: RequestHandler = (request, response, next) => {
  // Any token without spaces will do; its value is not compared with anything.
  if (/^Bearer \S+$/.test(request.get('authorization') ?? '')) next();
  else
    response
      .status(401)
      .json({ data: null, error: { status: 401, message: 'Missing or invalid credentials' } });
};

/** Sorts by a field and a direction, such as "liveDate:desc". Numbers that are stored as text still sort as numbers. */
function sorted(entries: ContentEntry[], sort = 'id'): ContentEntry[] {
  const [field = '', direction] = sort.split(':');
  // The id stands beside `attributes`, so it needs its own case.
  const value = ({ id, attributes }: ContentEntry) => String(field === 'id' ? id : attributes[field]);
  const order = direction === 'desc' ? -1 : 1;
  return entries.toSorted(
    (one, other) => order * value(one).localeCompare(value(other), 'en', { numeric: true }),
  );
}

/** The content service, and the service that tells a visitor's country. */
export function content(cloud: Cloud): Router {
  const router = Router();

  router.get('/api/:collection', needsKey, (request, response) => {
    const wanted = request.query as Wanted;
    const page = Number(wanted.pagination?.page ?? 1);
    const pageSize = Number(wanted.pagination?.pageSize ?? PAGE_SIZE);
    // An unknown collection gives an empty list and not an error.
    const entries = cloud.state.content[String(request.params.collection)] ?? [];
    const found = entries.filter(
      ({ id, attributes }) =>
        (attributes.publishedAt || wanted.publicationState === 'preview') &&
        matches([{ id, ...attributes }], wanted.filters ?? {}),
    );
    // Pages count from 1: page 2 of size 2 is `slice(2, 4)`. A page past the end is empty.
    const shown = sorted(found, wanted.sort).slice((page - 1) * pageSize, page * pageSize);
    // The totals count everything found, not just the page shown: 3 entries at size 2 make 2
    // pages.
    response.json({
      data: populate(shown, Object.values(wanted.populate ?? {})),
      meta: {
        pagination: { page, pageSize, pageCount: Math.ceil(found.length / pageSize), total: found.length },
      },
    });
  });

  router.get('/country_code', (_request, response) => {
    response.type('text/plain').send(cloud.state.country);
  });
  return router;
}
