import { type RequestHandler, Router } from 'express';
import type { Cloud, ContentEntry } from '../cloud';
import { matches } from './matches';
import { populate } from './populate';

interface Query {
  filters?: object;
  populate?: object;
  sort?: string;
  pagination?: { page?: string; pageSize?: string };
}

const PAGE_SIZE = 25;

const needsKey: RequestHandler = (request, response, next) => {
  if (/^Bearer \S+$/.test(request.get('authorization') ?? '')) next();
  else
    response
      .status(401)
      .json({ data: null, error: { status: 401, message: 'Missing or invalid credentials' } });
};

function sorted(entries: ContentEntry[], sort = 'id:asc'): ContentEntry[] {
  const [field = '', direction] = sort.split(':');
  const value = ({ id, attributes }: ContentEntry) => Number(field === 'id' ? id : attributes[field]);
  return entries.toSorted((one, other) => (value(one) - value(other)) * (direction === 'desc' ? -1 : 1));
}

/** The content service, and the service that knows from where somebody asks. */
export function content(cloud: Cloud): Router {
  const router = Router();

  router.get('/api/:collection', needsKey, (request, response) => {
    const { filters = {}, populate: asked = {}, sort, pagination } = request.query as Query;
    const page = Number(pagination?.page ?? 1);
    const size = Number(pagination?.pageSize ?? PAGE_SIZE);
    const found = (cloud.state.content[String(request.params.collection)] ?? []).filter(({ id, attributes }) =>
      matches([{ id, ...attributes }], filters),
    );
    response.json({
      data: populate(sorted(found, sort).slice((page - 1) * size, page * size), Object.values(asked)),
      meta: {
        pagination: { page, pageSize: size, pageCount: Math.ceil(found.length / size), total: found.length },
      },
    });
  });

  router.get('/country_code', (_request, response) => {
    response.type('text/plain').send(cloud.state.country);
  });
  return router;
}
