import express, { type Router } from 'express';

/** Serves the sample world's pictures. `npm run draw` makes them. */
export const art = (): Router =>
  express
    .Router()
    .use('/art', express.static('local-cloud/sample/art', { maxAge: '1d', fallthrough: false }));
