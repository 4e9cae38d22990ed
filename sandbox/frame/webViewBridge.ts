import type { MiddlewareHandler } from 'hono';
import { siteOrigin } from './sites';

/**
 * A frame on another origin can be neither watched nor scripted, so each page does for the browser's
 * web view what a phone's does by itself (packages/platform/webView/frame.web.ts is the other end).
 * Links and forms wait for the app's consent. On a phone, or in a tab of its own, it does nothing.
 */
const bridge = (appOrigin: string) => `<script>(() => {
  if (window.parent === window || window.ReactNativeWebView) return;
  const app = ${JSON.stringify(appOrigin)};
  const send = (webView, more) => parent.postMessage({ webView, url: location.href, ...more }, app);
  let proceed;
  const ask = (event, url, action) => {
    event.preventDefault();
    proceed = action;
    send('request', { url });
  };

  window.ReactNativeWebView = { postMessage: (data) => send('message', { data }) };
  addEventListener('message', ({ source, origin, data }) => {
    if (source !== parent || origin !== app) return;
    if (data.webView === 'run') (0, eval)(data.script);
    if (data.webView === 'proceed') proceed?.();
  });
  addEventListener('click', (event) => {
    const link = event.target.closest?.('a[href]');
    if (!link || event.defaultPrevented || link.getAttribute('href').startsWith('#')) return;
    ask(event, link.href, () => location.replace(link.href));
  });
  addEventListener('submit', (event) => {
    const { target: form, submitter } = event;
    if (event.defaultPrevented) return;
    const url = new URL(submitter?.getAttribute('formaction') ?? form.getAttribute('action') ?? '', location.href);
    if (form.getAttribute('method')?.toLowerCase() !== 'post') {
      url.search = new URLSearchParams(new FormData(form, submitter));
      return ask(event, url.href, () => location.replace(url));
    }
    ask(event, url.href, () => {
      const { name, value } = submitter ?? {};
      if (name) form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }));
      form.setAttribute('action', url.href);
      HTMLFormElement.prototype.submit.call(form);
    });
  });
  addEventListener('load', () => send('loaded'));
  send('start');
})()</script>`;

/** Puts the bridge into every page of a site. */
export const withWebViewBridge: MiddlewareHandler = async (context, next) => {
  await next();
  if (!context.res.headers.get('Content-Type')?.startsWith('text/html')) return;
  const { status, headers } = context.res;
  const page = await context.res.text();
  const script = bridge(siteOrigin('app'));
  context.res = new Response(
    page.replace(/^(\s*<!doctype html>)?/i, (doctype) => doctype + script),
    { status, headers },
  );
};
