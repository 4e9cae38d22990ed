import { removeHTMLTags } from './markup';

const CHARACTER_REFERENCE = /&(?:[a-z]+|#\d+|#x[\da-f]+);/i;
/** Up to the end of a text that never closes the tag, so that no later start is tried. */
const FIRST_TAG = /<\/?[a-z][^>]*>?/i;
// No part reads past the next tag or anchor, nor is an address tried at each "href" in turn, or a text full of them
// would freeze the app.
const ANCHOR = /<a\s(?=([^<>]*href=(["'])))\1((?:(?!\2).)*)\2[^<>]*>((?:(?!<a\s).)*?)<\/a>/gi;

/** Line feeds go without leaving a blank, which would show as a gap in Chinese or Japanese. */
export function collapseHtmlWhitespace(html: string) {
  return html.replaceAll('\n', '').replace(/\s{2,}/g, ' ');
}

export function createHTMLSpanTag(text: string) {
  return `<span style="'-apple-system', 'HelveticaNeue';">${collapseHtmlWhitespace(text)}</span>`;
}

export function isHTML(text: string) {
  return CHARACTER_REFERENCE.test(text) || !!text.match(FIRST_TAG)?.[0].endsWith('>');
}

export function convertHtmlAnchorsToMarkdown(text?: string | null) {
  return (text ?? '').replace(ANCHOR, (_anchor, _start, _quote, address: string, content: string) => {
    const label = removeHTMLTags(content).trim() || address;
    return `[${label}](${address.trim()})`;
  });
}
