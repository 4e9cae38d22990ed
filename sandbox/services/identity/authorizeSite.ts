/*
 * Plays the login site: it shows the login page and, once a member is found, sends the browser
 * back to the app's redirect address with a code.
 */
import { settings } from '@tarvo/settings';
import { Hono } from 'hono';
import { siteOrigin } from '../../frame/sites';
import { loginPage } from './loginPage';
import { members, memberWithLogin } from './members';
import { issueCode } from './tokens';

const PATH = '/services/oauth2/authorize';

export const redirectUri = () => siteOrigin('rewards');

/**
 * The check guards both GET and POST, since the login form posts back to the address it was loaded
 * from, query included.
 */
export const authorizeSite = new Hono()
  .use(PATH, async (context, next) => {
    const { response_type, client_id, redirect_uri } = context.req.query();
    const isTheApp =
      response_type === 'code' && client_id === settings.login.clientId && redirect_uri === redirectUri();
    return isTheApp ? next() : context.text('Unknown client or redirect address', 400);
  })
  .get(PATH, (context) => context.html(loginPage(context.req.query('login_hint'))))
  .post(PATH, async (context) => {
    const form = new URLSearchParams(await context.req.text());
    const email = form.get('email') ?? '';
    const member =
      members().find(({ name }) => name === form.get('member')) ??
      memberWithLogin(email, form.get('password') ?? '');
    if (!member) return context.html(loginPage(context.req.query('login_hint'), email));
    // `URLSearchParams` encodes the "==" at the end of a code, and status 303 makes the browser
    // follow with a GET.
    return context.redirect(`${redirectUri()}/?${new URLSearchParams({ code: issueCode(member) })}`, 303);
  });
