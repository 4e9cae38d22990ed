import { Hono } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { siteOrigin } from '../../frame/sites';

/** The simulated phone's cookie manager. The app calls it on each host whose cookies it means. */
export const cookieJar = new Hono()
  .use(async (context, next) =>
    context.req.header('Origin') === siteOrigin('app') ? next() : context.body(null, 403),
  )
  .put('/', async (context) => {
    const { name, value, path, secure } = await context.req.json<{
      name: string;
      value: string;
      path: string;
      secure: boolean;
    }>();
    setCookie(context, name, value, { path, secure });
    return context.body(null, 204);
  })
  .delete('/', (context) => {
    for (const name of Object.keys(getCookie(context)))
      deleteCookie(context, name, { path: '/', secure: true });
    return context.body(null, 204);
  });
