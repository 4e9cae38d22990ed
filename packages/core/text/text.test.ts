/*
 * Pins the text helpers, mostly by tables of input and expected result: markup, links, image
 * addresses, validators, word search and character classes. Besides results, it limits the time
 * that the patterns may take on hostile lengths of text, and counts the character classes over the
 * whole code space.
 */
import { PixelRatio } from 'react-native';
import { isHan, isLetterOrNumber } from './characterClasses';
import { extractURLs } from './extractURLs';
import { convertHtmlAnchorsToMarkdown, isHTML } from './htmlText';
import * as markup from './markup';
import { plainTextOfHtml } from './plainTextOfHtml';
import * as urls from './urls';
import * as validators from './validators';
import { hasChineseCharacter, indexOfQueryAtWordStart, normalizeString } from './wordSearch';

// Some rows depend on the order of steps: "&amp;lt;" becomes "<" only if "&amp;" is decoded first,
// and "<P1>" survives in the plain text because tags are removed before entities are decoded.
test.each([
  [markup.removeHTMLTags, '<p\nclass="a">1</p> < 2', '1 < 2'],
  [
    plainTextOfHtml,
    '<p>Lifts &amp; stairs:<br>use&nbsp;<b>P4</b></p>\n<p>&lt;P1&gt; is&nbsp;full</p>',
    'Lifts & stairs:\nuse P4\n<P1> is full',
  ],
  [plainTextOfHtml, 'Open:<ul class="a"><li>P1<li>P4</ul>', 'Open:\nP1\nP4'],
  [markup.convertSpecialCharacters, '&amp;lt; &quot; &apos;', "< &quot; '"],
  [markup.removeUnescapedMarkdownSymbols, '**5\\* _hotel_**', '5\\* _hotel_'],
  [markup.removeMarkdownImages, 'Buses run.\n\n![A bus](//images.example/bus.svg)', 'Buses run.'],
  [markup.normalizedMarkdownForHTML, '[a]( //x.test/a)\n\n  -b', '[a](https://x.test/a)\n - b'],
])('%p', (clean, text, cleaned) => {
  expect(clean(text)).toBe(cleaned);
});

// Pieces such as "![a](" open something and never close it. Repeated, they make a pattern that
// reads on to the end from every start take quadratic time.
test.each([
  [markup.removeHTMLTags, '<'],
  [plainTextOfHtml, '<br '],
  [plainTextOfHtml, '\n'],
  [markup.removeMarkdownImages, '!['],
  [markup.removeMarkdownImages, '![a]('],
  [markup.removeMarkdownImages, '![a]("'],
  [markup.removeMarkdownImages, '![a]("" '],
  [markup.removeMarkdownImages, `![a](${' '.repeat(2000)}`],
  [markup.normalizedMarkdownForHTML, '(//'],
  [markup.normalizedMarkdownForHTML, '\n'],
  [isHTML, '<a-'],
  [convertHtmlAnchorsToMarkdown, `href=""`],
])('%p takes no longer over a text that never closes what it opens', (read, piece) => {
  const start = performance.now();
  // Each text has about 100,000 characters, however long its piece: "<" comes 100,000 times,
  // "![a](" 20,000 times. `repeat` drops a fraction.
  read(`<a ${piece.repeat(100_000 / piece.length)}`);
  expect(performance.now() - start).toBeLessThan(1000);
});

// The base ends in a folder, so "b c.png" resolves below "/dir/" but "/a.png" from the root. A
// line break within the address, or one that cannot be parsed, leaves the image as written.
test.each([
  ['![a]( //x.test/a.png\n) (note)', '![a](https://x.test/a.png) (note)'],
  ['![a](/a.png "East hall")', '![a](https://www.test/a.png "East hall")'],
  ['![a](/a.png "Hall (east)")', '![a](https://www.test/a.png "Hall (east)")'],
  ['![](b c.png)', '![](https://www.test/dir/b%20c.png)'],
  ['![a](one\ntwo) [link](/x)', '![a](one\ntwo) [link](/x)'],
  ['![a](http://[)', '![a](http://[)'],
  ['![a](one\n![b!](/b!.png)', '![a](one\n![b!](https://www.test/b!.png)'],
])('the image in %j', (markdown, expected) => {
  expect(markup.normalizeMarkdownImageURLs(markdown, 'https://www.test/dir/')).toBe(expected);
});

test("content pictures are asked for in the screen's pixels", () => {
  // At this ratio 135 points are 202.5 pixels, rounded to 203, and 100 points are 150.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(1.5);
  const url = urls.normalizeImageURL(`//${urls.CONTENTFUL_IMAGE_HOST}/a.png`);
  expect(urls.modifyContentfulImageURL(url, { width: 100, height: 135 })).toBe(`${url}?h=203&w=150`);
  // A width of 0 counts as not given, so no parameter is added.
  expect(urls.modifyContentfulImageURL(url, { width: 0 })).toBe(url);
  expect(urls.modifyContentfulImageURL('https://x.test/a.png', { width: 9 })).toBe('https://x.test/a.png');
});

test('host names, paths and links', () => {
  expect(['HTTPS://u@X.test:8/a', 'x.test/a'].map(urls.normalizeHostname)).toEqual(['x.test', 'x.test']);
  // Only one of the two slashes goes with the scheme; the other starts the path.
  expect(urls.normalizeDeeplinkURLForNavigation('tarvo://flights/1')).toBe('/flights/1');
  // `lastIndex` is one past the link: it starts at 4 and has 11 characters, which gives 15.
  expect(extractURLs('See example.com or a@example.com.')).toMatchObject([
    { index: 4, lastIndex: 15, url: 'http://example.com' },
    { raw: 'a@example.com', url: 'mailto:a@example.com' },
  ]);
  expect(extractURLs('Gate 12')).toBeNull();
});

// Each row holds a validator, the texts it accepts and those it rejects. Blanks pass in a phone
// number, which is stripped of them first, but not in a card number.
test.each([
  [
    validators.validateEmail,
    ['.a+b@x-.y.io', `a@b.${'c'.repeat(64)}`],
    ['a..b@x.io', 'a.@x.io', 'a@.x.io', 'a@x.i', 'a@b@x.io', 'é@x.io', 'a@x.io\n'],
  ],
  [
    validators.validateVelmoraPhoneNumber,
    ['4123 4567', '9\t123\n4567'],
    ['31234567', '6123456', '612345678', '+61234567'],
  ],
  [
    validators.validateLicensePlateNumber,
    ['A', 'AB  1234'],
    ['', 'AB 123456', ' AB', 'AB ', 'AO1', 'I1', 'Q1', 'ab1'],
  ],
  [validators.validateOctopusCardNumber, ['12345678', '123456789'], ['1234567', '1234567890', '1234 5678']],
])('%p', (validate, valid, invalid) => {
  // One comparison catches both a valid text that is refused and an invalid one that passes.
  expect([...valid, ...invalid].filter(validate)).toEqual(valid);
});

// Positions count UTF-16 units of the normalised text. "인천" decomposes into six letters, so with
// the blank the next word starts at 7. "½" ends in the digit 2 once decomposed, so no word starts
// after it.
test.each([
  ['Côte d’Émeraude', 'EME', 7],
  ['Banana Nation', 'na', 7],
  ['Banana', 'na', -1],
  ['Banana', '', -1],
  ['인천 공항', '고', 7],
  ['國際機場', '機場', -1],
  ['𠀀a', 'a', -1],
  ['😀a', 'a', 2],
  ['½a', 'a', -1],
])('in %s a word starts with "%s" at %i', (text, query, position) => {
  expect(indexOfQueryAtWordStart(text, normalizeString(query))).toBe(position);
});

test('the character classes are those of Unicode 17', () => {
  // All 1,114,112 code points are tried, so a lost range shows even where no sample text touches
  // it.
  const codePoints = Array.from({ length: 0x110000 }, (_, codePoint) => codePoint);
  expect(codePoints.filter(isLetterOrNumber).length).toBe(147_596);
  expect(codePoints.filter(isHan).length).toBe(103_351);
  // One Han character is enough, also one beyond the first 65,536 code points. Kana and Hangul do
  // not count.
  expect(['空港へ', '𠀀', 'かな。', '공항', undefined].map(hasChineseCharacter)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
