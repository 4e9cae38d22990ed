/*
 * Serves sets of texts by language under a URL that must carry the distribution id and secret from
 * the settings. The publish control writes the same map that the site reads, so a set shows up in
 * the next request for its language.
 */
import { createHash } from 'node:crypto';
import { settings } from '@tarvo/settings';
import { Hono } from 'hono';
import { defineService } from '../../frame/service';
import { defineState } from '../../frame/state';

const published = defineState(() => new Map<string, object>());

const site = new Hono().get('/:distributionId/:secret/:language/simple_json', (context) => {
  const { distributionId, secret, language } = context.req.param();
  const expected = settings.optional.translations;
  // Without translation settings `expected` is undefined, the first comparison already differs,
  // and every request gets a 404.
  if (distributionId !== expected?.distributionId || secret !== expected.secret) return context.notFound();

  const texts = published().get(language) ?? {};
  // The quotes are part of the version, so `current_version` must repeat the ETag with them to get
  // a 304.
  const version = `"${createHash('sha1').update(JSON.stringify(texts)).digest('hex')}"`;
  context.header('Cache-Control', 'no-store');
  context.header('ETag', version);
  return context.req.query('current_version') === version ? context.body(null, 304) : context.json(texts);
});

/** POST `/publish` with `{ language, texts }`. Empty texts withdraw a set. */
const controls = new Hono().post('/publish', async (context) => {
  const { language, texts } = await context.req.json<{ language: string; texts: object }>();
  published().set(language, texts);
  return context.json({});
});

export default defineService({ sites: { translations: site }, controls });
