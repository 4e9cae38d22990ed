/*
 * Serves the built web app from disk or, when `BUNDLER_PORT` is set, passes each request on to the
 * bundler on this computer. Path and query are kept; of the request's own headers, only `accept`
 * goes along.
 */
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { proxy } from 'hono/proxy';

const WEB_BUILD = join(__dirname, '../../app/dist/web');

/** The web build; during `npm run dev`, whatever the bundler serves. */
export function createWebApp() {
  const site = new Hono();
  const bundlerPort = process.env.BUNDLER_PORT;
  if (!bundlerPort) return site.use(serveStatic({ root: WEB_BUILD }));

  return site.all('*', ({ req }) => {
    const { pathname, search } = new URL(req.url);
    return proxy(`http://127.0.0.1:${bundlerPort}${pathname}${search}`, {
      headers: { accept: req.header('accept') },
    });
  });
}
