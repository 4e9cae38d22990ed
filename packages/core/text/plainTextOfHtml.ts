import { decodeHTML } from 'entities';
import { collapseHtmlWhitespace } from './htmlText';
import { removeHTMLTags } from './markup';

const LINE_EDGE = /<\/?(?:br|hr|p|div|ul|ol|li|tr|td|th|h\d)\b[^<>]*>/gi;

/** What an HTML text says, line by line, for a place that draws no markup. */
export const plainTextOfHtml = (html: string) =>
  decodeHTML(removeHTMLTags(collapseHtmlWhitespace(html).replace(LINE_EDGE, '\n')))
    .split('\n')
    .flatMap((line) => line.replaceAll('\u00a0', ' ').trim() || [])
    .join('\n');
