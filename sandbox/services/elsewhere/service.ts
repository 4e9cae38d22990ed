import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { pageLayout } from '../../frame/pageLayout';
import { defineService } from '../../frame/service';

/** Each link and button tries something that only the operator's own sites may do. */
const site = new Hono().get('*', (context) =>
  context.html(
    pageLayout(
      { site: 'Elsewhere', title: 'A site that is not the airport’s' },
      html`<p class="note">Page ${context.req.path}</p>
        <p>Cookies received: ${Object.keys(getCookie(context)).join(', ') || 'none'}</p>
        <button onclick="ReactNativeWebView.postMessage('{}')">Send empty credentials</button>
        <a class="button secondary" href="/logout">Go to a logout address</a>`,
    ),
  ),
);

/** A foreign site, which must get none of the trust that the operator's own sites get. */
export default defineService({ sites: { 'elsewhere.localhost': site } });
