import { Hono } from 'hono';
import { defineService } from '../../frame/service';

const site = new Hono().get('*', (context) =>
  context.html('<!doctype html><title>Elsewhere</title><h1>A site that is not the airport’s</h1>'),
);

/** A foreign site, which must get none of the trust that the operator's own sites get. */
export default defineService({ sites: { 'elsewhere.localhost': site } });
