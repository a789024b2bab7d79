import { Hono } from 'hono';
import { createPage } from './page';

/** A site of somebody else, for links that lead away. */
export const createElsewhere = () =>
  new Hono().all('*', (context) => context.html(createPage('Een andere website', context.req.url)));
