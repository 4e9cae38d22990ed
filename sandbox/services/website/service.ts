/*
 * Renders the airport's web site from `TOPICS`, for any path. `render` looks for a language
 * anywhere in the path and for a topic in its last segment; it then builds either the topic's page
 * or a front page that links to every topic.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { inLanguage, isLanguage } from '../../frame/languages';
import { pageLayout } from '../../frame/pageLayout';
import { defineService } from '../../frame/service';
import { picture } from '../../pictures/addresses';
import { AIRPORT_NAME, HELP, TOPICS } from './topics';

function render(path: string) {
  const segments = path.split('/');
  // Undefined for a path without a language; the links then fall back to `en`.
  const lang = segments.find(isLanguage);
  const site = inLanguage(AIRPORT_NAME, lang);
  const help = html`<p class="note">${inLanguage(HELP, lang)}</p>`;
  const topics = Object.entries(TOPICS);
  // Searching the entries matches only the table's own keys. The path /en/notices finds a topic,
  // but with a slash at the end its last segment is empty and the front page appears.
  const topic = topics.find(([name]) => name === segments.at(-1))?.[1];

  if (topic) {
    return pageLayout(
      { site, lang, title: inLanguage(topic.title, lang) },
      html`<img alt="" src="${picture(topic.subject)}" /><p>${inLanguage(topic.text, lang)}</p>${help}
        <a href="/${lang ?? 'en'}">${site}</a>`,
    );
  }
  const links = topics.map(
    ([name, { title }]) => html`<p><a href="/${lang ?? 'en'}/${name}">${inLanguage(title, lang)}</a></p>`,
  );
  return pageLayout(
    { site, lang, title: site },
    html`<img alt="" src="${picture('plane-takeoff')}" />${links}${help}`,
  );
}

/** The airport's web site. A path that is no topic shows the front page, so no sample link is dead. */
export default defineService({
  sites: { www: new Hono().get('*', (context) => context.html(render(context.req.path))) },
});
