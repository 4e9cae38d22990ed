/*
 * Pins how HTML text is collapsed into a span, recognised, and relieved of its anchors.
 */
import { convertHtmlAnchorsToMarkdown, createHTMLSpanTag, isHTML } from './htmlText';

// A line feed vanishes if either neighbour is Chinese, even when the other is a tag. A lone tab
// stays.
test.each([
  ['one\n two', 'one two'],
  ['請提早\n到達。\n<b>T1</b>', '請提早到達。<b>T1</b>'],
  ['one   two', 'one two'],
  ['one\ttwo', 'one\ttwo'],
])('a span around %j holds %j', (text, inside) => {
  expect(createHTMLSpanTag(text)).toBe(`<span style="'-apple-system', 'HelveticaNeue';">${inside}</span>`);
});

// A reference needs its semicolon and a tag its ">" to count.
test.each([
  ['   ', false],
  ['tea &amp; cake', true],
  ['&#39; and &#X2F;', true],
  ['a < b and c > d', false],
  ['R&D centre', false],
  ['a <b and no end', false],
  ['one<BR/>two', true],
])('%j is HTML: %s', (text, expected) => {
  expect(isHTML(text)).toBe(expected);
});

// An anchor without text is labelled with its address. Blanks around "=" or a line break in the
// content leave it unconverted.
test.each([
  ['<a href=" /maps ">Maps</a> or <A class="x" HREF=\'/b\'> <b>Bus</b> </A>', '[Maps](/maps) or [Bus](/b)'],
  ['<p><a href="/a"><img src="x.png"></a></p>', '<p>[/a](/a)</p>'],
  ['<a href = "/a">A</a>', '<a href = "/a">A</a>'],
  ['<a href="/a">two\nlines</a>', '<a href="/a">two\nlines</a>'],
  [undefined, ''],
])('the anchors of %j become %j', (html, markdown) => {
  expect(convertHtmlAnchorsToMarkdown(html)).toBe(markdown);
});
