import { removeHTMLTags } from './markup';

const TAG_OR_CHARACTER_REFERENCE = /<\/?[a-z][\w-]*\b[^>]*>|&(?:[a-z]+|#\d+|#x[\da-f]+);/i;
// No part reads past the next tag or anchor, or a text full of unclosed anchors would freeze the app.
const ANCHOR = /<a\s[^<>]*href=(["'])((?:(?!\1).)*)\1[^<>]*>((?:(?!<a\s).)*?)<\/a>/gi;

/** Line feeds go without leaving a blank, which would show as a gap in Chinese or Japanese. */
export function collapseHtmlWhitespace(html: string) {
  return html.replaceAll('\n', '').replace(/\s{2,}/g, ' ');
}

export function createHTMLSpanTag(text: string) {
  return `<span style="'-apple-system', 'HelveticaNeue';">${collapseHtmlWhitespace(text)}</span>`;
}

export function isHTML(text: string) {
  return TAG_OR_CHARACTER_REFERENCE.test(text);
}

export function convertHtmlAnchorsToMarkdown(text?: string | null) {
  return (text ?? '').replace(ANCHOR, (_anchor, _quote, address: string, content: string) => {
    const label = removeHTMLTags(content).trim() || address;
    return `[${label}](${address.trim()})`;
  });
}
