/*
 * Builds a small Hono app from one store record: a price list at `/:locale/offers` and a front
 * page for every other path. Both handlers ask `visitorOf` for the language and home path, then
 * wrap their content in the shared layout. The list has to be registered before `*`, because Hono
 * tries handlers in order and the wildcard would answer first.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { pageLayout } from '../../frame/pageLayout';
import { picture } from '../../pictures/addresses';
import type { Store } from './stores';
import { visitorOf } from './visitor';

/** A front page, which any other path shows too, and the list that it links to. */
export const storeSite = ({ name: site, subject, title, listTitle, offers }: Store) =>
  new Hono()
    .get('/:locale/offers', (context) => {
      const { lang, say, home } = visitorOf(context);
      const rows = offers.map(
        ([name, price]) => html`<h2>${say(name)}</h2><div class="note">VMC $${price}</div>`,
      );
      const content = html`${rows}<a class="button secondary" href="${home}/">${site}</a>`;
      return context.html(pageLayout({ site, lang, title: say(listTitle) }, content));
    })
    .get('*', (context) => {
      const { lang, say, home, greeting } = visitorOf(context);
      const content = html`<img alt="" src="${picture(subject)}" />${greeting}
        <a class="button" href="${home}/offers">${say(listTitle)}</a>`;
      return context.html(pageLayout({ site, lang, title: say(title) }, content));
    });
