/*
 * Builds a small website for an airline, with a welcome page and a check-in page that share one
 * layout. The page's language comes from the `lang` query parameter.
 */
import { kebabCase } from 'es-toolkit';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { inLanguage, isLanguage, type Translated } from '../../frame/languages';
import { pageLayout } from '../../frame/pageLayout';
import { SENTENCES } from '../pages/sentences';

const PAGES = {
  '/': {
    title: ['Welcome on board', '歡迎登機', '欢迎登机', 'ようこそ', '탑승을 환영합니다'],
    text: SENTENCES.inspire,
  },
  '/check-in': {
    title: ['Online check-in', '網上辦理登機', '网上值机', 'オンラインチェックイン', '온라인 체크인'],
    text: SENTENCES.allowance,
  },
} satisfies Record<string, { title: Translated; text: Translated }>;

/**
 * The English name gives the site's name, so 'Zumo Air' becomes 'zumo-air'. Airline records build
 * their links from it too.
 */
export const airlineSiteName = ([english]: Translated) => kebabCase(english);

export function airlineSite(name: Translated) {
  const site = new Hono();
  for (const [path, { title, text }] of Object.entries(PAGES))
    site.get(path, (context) => {
      const asked = context.req.query('lang') ?? '';
      // A missing or unknown language falls back to English.
      const lang = isLanguage(asked) ? asked : 'en';
      const heading = { site: inLanguage(name, lang), title: inLanguage(title, lang), lang };
      return context.html(pageLayout(heading, html`<p>${inLanguage(text, lang)}</p>`));
    });
  return site;
}
