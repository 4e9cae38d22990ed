import { decodeHTML } from 'entities';
import { collapseHtmlWhitespace } from './htmlText';
import { removeHTMLTags } from './markup';

const LINE_END = /<br\s*\/?>|<\/(?:p|div|li|tr|h\d)>/gi;

/** What an HTML text says, line by line, for a place that draws no markup. */
export const plainTextOfHtml = (html: string) =>
  decodeHTML(removeHTMLTags(collapseHtmlWhitespace(html).replace(LINE_END, '\n')))
    .split('\n')
    .flatMap((line) => line.replaceAll('\u00a0', ' ').trim() || [])
    .join('\n');
