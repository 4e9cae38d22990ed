/*
 * Wraps a site's content in a full HTML page with the shared style, a header bar and the title.
 * Hono's html tag escapes plain strings, so site and title may hold any text, whereas content is
 * markup that was already built with the tag and goes in as it is. The style is inline and the
 * icon is an empty data address, so the layout itself needs no further request.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { html, raw } from 'hono/html';

/**
 * Goes into the page through raw, without escaping, so it has to stay fixed text with no values
 * from a request.
 */
const STYLE = `
  * { box-sizing: border-box }
  body { margin: 0; background: #F3F5F9; color: #1C2330; font: 16px/1.5 Roboto, system-ui, sans-serif }
  header { padding: 16px 20px; background: #0E2A5C; color: #fff; font-size: 18px; font-weight: 700; border-bottom: 4px solid #FFC23C }
  main { max-width: 560px; margin: 16px auto; padding: 20px; width: calc(100% - 32px); background: #fff; border-radius: 12px; box-shadow: 0 2px 8px #0E2A5C14 }
  h1 { margin: 0 0 12px; color: #0E2A5C; font-size: 22px; line-height: 1.25; overflow-wrap: anywhere }
  h2 { margin: 20px 0 4px; color: #0E2A5C; font-size: 17px }
  a { color: #13579A }
  img { display: block; width: 100%; margin-bottom: 16px; border-radius: 8px }
  label { display: block; margin-top: 14px; color: #5B6472; font-size: 14px }
  input, select, textarea { width: 100%; margin-top: 4px; padding: 12px; border: 1px solid #8B94A3; border-radius: 8px; color: #1C2330; font: inherit; font-size: 16px }
  input[type=checkbox], input[type=radio] { width: auto }
  button, .button { display: block; width: 100%; margin-top: 16px; padding: 13px; border: 0; border-radius: 999px; background: #FFC23C; color: #0E2A5C; font: inherit; font-weight: 700; text-align: center; text-decoration: none; cursor: pointer }
  .secondary { background: #fff; box-shadow: inset 0 0 0 1px #13579A; color: #13579A }
  .note { color: #5B6472; font-size: 14px }
  .error { color: #C62F3B }
`;

interface Page {
  /** The name in the header bar. */
  site: string;
  /**
   * Shown twice, as the tab's title and as the h1, so the content needs no h1 of its own.
   */
  title: string;
  /**
   * Sets just the lang attribute and translates nothing; the caller passes texts that are already
   * in this language.
   */
  lang?: LanguageCode;
}

/** The one look of all sandbox sites. Build `content` with Hono's `html` tag, which escapes what it is given. */
export const pageLayout = ({ site, title, lang = 'en' }: Page, content: ReturnType<typeof html>) =>
  html`<!doctype html>
    <html lang="${lang}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>${raw(STYLE)}</style>
      </head>
      <body>
        <header>${site}</header>
        <main><h1>${title}</h1>${content}</main>
      </body>
    </html>`;
