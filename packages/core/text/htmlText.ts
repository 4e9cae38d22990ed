import { removeHTMLTags } from './markup';

const CHARACTER_REFERENCE = /&(?:[a-z]+|#\d+|#x[\da-f]+);/i;
/** Up to the end of a text that never closes the tag, so that no later start is tried. */
const FIRST_TAG = /<\/?[a-z][^>]*>?/i;
// No part reads past the next tag or anchor, nor is an address tried at each "href" in turn, or a text full of them
// would freeze the app.
const ANCHOR = /<a\s(?=([^<>]*href=(["'])))\1((?:(?!\2).)*)\2[^<>]*>((?:(?!<a\s).)*?)<\/a>/gi;

/** Chinese and Japanese, and their punctuation. */
const UNSPACED = /[\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef]/;

/** A line feed is a blank between words, but would show as a gap beside a Chinese or Japanese letter. */
export function collapseHtmlWhitespace(html: string) {
  return html.replace(/\s+/g, (run, start: number) => {
    if (!run.includes('\n')) return run.length > 1 ? ' ' : run;
    return UNSPACED.test(`${html[start - 1]}${html[start + run.length]}`) ? '' : ' ';
  });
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
