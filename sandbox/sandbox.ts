/*
 * Assembles the services found on disk into one fetch function. The services are loaded first,
 * because the control routes, the backend and the sites are all built from that one map. A request
 * then goes through route, which picks the Hono app to answer it, and the result passes through
 * withCommonHeaders, so preflights, refusals and redirects get their headers in the same place as
 * site answers.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Hono } from 'hono';
import { createBackend } from './frame/backend';
import { dateHeader } from './frame/clock';
import { createControl } from './frame/control';
import { envelope } from './frame/envelope';
import { applyFault, DROPPED } from './frame/faults';
import { logAnswer, logBreach, logRequest } from './frame/requestLog';
import type { Service } from './frame/service';
import { isOwnRequest, siteOf, siteOrigin } from './frame/sites';
import { withWebViewBridge } from './frame/webViewBridge';

function findServices() {
  const folder = join(__dirname, 'services');
  // The import runs while the sandbox is being created, so an entry in the folder without a
  // service.ts makes createSandbox throw.
  const load = (name: string): Service => require(join(folder, name, 'service.ts')).default;
  return new Map(readdirSync(folder).map((name) => [name, load(name)]));
}

/** A web site whose requests are logged, and can be made to fail, under its name. */
function createSite(name: string) {
  return new Hono()
    .use(async (context, next) => {
      const entry = logRequest(name, context.req);
      // The callback lets applyFault run the site and get at its genuine answer. A falsy result
      // leaves the site to be run by the else branch below.
      const faultyAnswer = await applyFault([name], entry.query, async () => {
        await next();
        return context.res;
      });
      if (faultyAnswer) context.res = faultyAnswer;
      else await next();
      logAnswer(entry, context.res);
    })
    .use(withWebViewBridge)
    .onError((error) => {
      // Parsing a malformed JSON body throws a SyntaxError, which counts as the caller's mistake:
      // it gets a 400 and no breach is logged.
      if (error instanceof SyntaxError) return envelope(400, error);
      logBreach(`${name}: ${error.stack}`);
      return envelope(500, error);
    });
}

/** Lets the web build, and no other page, read the answer. */
function withCommonHeaders(request: Request, response: Response) {
  // Copied because the headers of some responses, such as Response.redirect, are immutable and set
  // would throw.
  const headers = new Headers(response.headers);
  headers.set('Date', dateHeader());
  if (response.status !== DROPPED) {
    headers.set('Access-Control-Allow-Origin', siteOrigin('app'));
    headers.set('Access-Control-Allow-Credentials', 'true');
    headers.set('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    // Echoes what the preflight asks for, since browsers don't treat * as a wildcard on requests
    // with credentials.
    headers.set('Access-Control-Allow-Headers', request.headers.get('Access-Control-Request-Headers') ?? '');
    headers.set('Access-Control-Expose-Headers', 'Date, ETag');
    headers.set('Access-Control-Max-Age', '600');
  }
  return new Response(response.body, { status: response.status, headers });
}

/** The backend and every web site, told apart by host name. Needs no socket, so Jest calls it directly. */
export function createSandbox(webApp?: Hono) {
  const services = findServices();
  const control = createControl(services);
  const sites = new Map([['api', createBackend([...services.values()])]]);
  if (webApp) sites.set('app', webApp);

  for (const [name, pages] of [...services.values()].flatMap((service) =>
    Object.entries(service.sites ?? {}),
  )) {
    // Pages are added to a site that already exists, so several services can share a name, and
    // webApp has to be in the map before this loop.
    sites.set(name, (sites.get(name) ?? createSite(name)).route('/', pages));
  }

  function route(request: Request, bindings?: object) {
    const url = new URL(request.url);
    const { hostname, pathname, search } = url;
    // Answered before a site is chosen, so a preflight leaves no log entry and meets no fault.
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (pathname.startsWith('/__control/'))
      return isOwnRequest(url, request.headers.get('Origin')) ? control.fetch(request) : envelope(403);
    const site = sites.get(siteOf(hostname));
    // An unknown host loses its path but keeps its query: /a/b?x=1 becomes /?x=1 on the app's
    // origin.
    return site ? site.fetch(request, bindings) : Response.redirect(`${siteOrigin('app')}/${search}`);
  }

  return {
    services: [...services.values()],
    fetch: async (request: Request, bindings?: object) =>
      withCommonHeaders(request, await route(request, bindings)),
  };
}
