/*
 * Checks what Markdown looks like once drawn: breaks, lists, emphasis, links, pictures and
 * embedded HTML. The tests render through `renderInApp` and then read texts and styles from the
 * screen, or the calls that the test device recorded.
 */
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { Markdown } from './Markdown';

/**
 * The default normalizer trims and collapses white space, which would turn "one\n\ntwo" into "one
 * two" and hide the breaks under test.
 */
const asWritten = { normalizer: (text: string) => text };

// A lower-case break tag becomes two newlines, while other inline tags stay as text. A code block
// loses just one final newline, so "code\n\n" reads "code\n".
test.each([
  ['one<br>two', 'one\n\ntwo'],
  ['one<br />two', 'one\n\ntwo'],
  ['one<BR>two', 'one<BR>two'],
  ['a <b>bold</b> word', 'a <b>bold</b> word'],
  ['one\ntwo', 'one\ntwo'],
  ['```\ncode\n```', 'code'],
  ['```\ncode\n\n```', 'code\n'],
])('%j reads %j', async (markdown, text) => {
  await renderInApp(<Markdown>{markdown}</Markdown>);
  expect(screen.getByText(text, asWritten)).toBeOnTheScreen();
});

// Only the first number of a list counts: 3, 3, 3 is drawn as 3, 4, 5. The kind of mark, dot or
// bracket, is kept.
test.each([
  ['3. a\n3. b\n3. c', ['3.', '4.', '5.']],
  ['1) a\n2) b', ['1)', '2)']],
  ['- a\n  1. b', []],
])('the items of %j are numbered %j', async (markdown, numbers) => {
  await renderInApp(<Markdown>{markdown}</Markdown>);
  // Matches one digit and its mark, so a case with ten or more items would need a wider pattern.
  expect(screen.queryAllByText(/^\d[.)]$/).map(({ props }) => props.children)).toEqual(numbers);
});

// Blank lines between items make a loose list, whose texts are paragraphs. Their usual top margin
// would push the first line below the dot.
test.each(['- Gate\n- Lounge', '- Gate\n\n- Lounge\n\n  Level 5'])(
  'the first line of an item in %j is level with its dot',
  async (markdown) => {
    await renderInApp(<Markdown>{markdown}</Markdown>);
    expect(screen.getByText('Gate')).toHaveStyle({ lineHeight: 25.5 });
    expect(screen.getByText('Gate').parent?.parent).not.toHaveStyle({ marginTop: 20 });
  },
);

/**
 * Wraps the text in 3000 levels, enough to strain code that calls itself once per level.
 */
const nested = (open: string, close: string) => `${open.repeat(3000)}Gate 5${close.repeat(3000)}`;

// Plain objects inherit `constructor`, so a careless lookup by class, tag or list style would find
// a function instead of nothing. The other cases strain nesting depth and row spans: 300 rows that
// each ask for 999.
test.each([
  '<p class="constructor">Gate 5</p>',
  '<constructor>Gate 5</constructor>',
  '<ul style="list-style-type:constructor"><li>Gate 5</li></ul>',
  nested('<div>', '</div>'),
  nested('*a **b ', '** c*'),
  `<table>${'<tr><td rowspan="999">Gate 5'.repeat(300)}</table>`,
])('%.40j costs nothing but its own look', async (markdown) => {
  jest.spyOn(console, 'error').mockImplementation();
  await renderInApp(<Markdown>{`${markdown}\n\nThe *end*`}</Markdown>);

  // The long timeout leaves room for the HTML view, which is loaded lazily. The paragraph after it
  // must still be set in italics.
  expect(await screen.findByText(/Gate 5/, {}, { timeout: 30_000 })).toBeOnTheScreen();
  expect(screen.getByText('end')).toHaveStyle({ fontStyle: 'italic' });
});

// Standard Markdown does not close `**` between punctuation and a letter, nor `__` inside a word,
// yet these languages write no blanks there. Addresses must likewise end where the Chinese text
// goes on, but keep the "é" of "café".
test.each([
  ['**注意：**請提早到達', '注意：'],
  ['3월 **필수(사전)**예약', '필수(사전)'],
  ['請__提早__到達', '提早'],
  ['3월 __필수(사전)__예약', '필수(사전)'],
  ['連接 **ZUMO_免費_5G**', 'ZUMO_免費_5G'],
  ['請到https://www.tarvo.example/parking查看詳情', 'https://www.tarvo.example/parking'],
  ['電郵info@tarvo.example。', 'info@tarvo.example'],
  ['At https://www.tarvo.example/café, daily', 'https://www.tarvo.example/café'],
])('%s sets %s apart without blanks around it', async (markdown, part) => {
  await renderInApp(<Markdown>{markdown}</Markdown>);
  expect(screen.getByText(part)).toBeOnTheScreen();
});

test('styles are laid over the base and reach the texts inside', async () => {
  await renderInApp(
    <Markdown selectable style={{ paragraph: { color: 'red' } }}>
      {'Gate **12**'}
    </Markdown>,
  );
  // Only the color comes from the `style` prop; the size and line height belong to the base, the
  // weight to the bold text.
  expect(screen.getByText('12')).toHaveStyle({
    color: 'red',
    fontSize: 17,
    lineHeight: 34,
    fontWeight: '700',
  });
  expect(screen.getByText('12').props).toMatchObject({ selectable: true, allowFontScaling: false });
});

test('links into the app stay in it; others, bare ones too, go to the system; a failure is only logged', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  await renderInApp(
    <Markdown>
      {'[Inbox](tarvo://inbox), https://foreign.test/a, www.example.com, 9.am and [nowhere](/relative)'}
    </Markdown>,
  );
  // Pressed one after another, so that the recorded calls keep the order of the text. "9.am"
  // appears in neither list below, as it is no link.
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);

  expect(deviceDetails('links.open')).toEqual(['tarvo://inbox']);
  expect(deviceDetails('urlOpener.open')).toEqual([
    'https://foreign.test/a',
    'http://www.example.com',
    '/relative',
  ]);
  // "/relative" is among the addresses tried above, and its failure must end here instead of
  // failing the press.
  expect(logged).toHaveBeenCalledWith('Failed to open URL:', expect.any(Error));
});

// Enlarging is on unless switched off. A picture inside a link offers no button of its own, nor
// does one with an ftp address.
test.each([
  ['See ![the hall](/hall.png) here', {}, 1],
  ['![the hall](/hall.png)', { enableEnlargeImage: false }, 0],
  ['[![the hall](/hall.png)](https://foreign.test)', {}, 0],
  ['![the hall](ftp://foreign.test/hall.png)', {}, 0],
])('%j with %j has %d pictures to enlarge', async (markdown, options, count) => {
  await renderInApp(<Markdown renderImageOptions={options}>{markdown}</Markdown>);
  expect(screen.queryAllByRole('button', { name: 'Enlarge the picture the hall' })).toHaveLength(count);
});

test('an HTML table is drawn, and a script is not', async () => {
  await renderInApp(<Markdown>{'<table><tr><td>Hourly</td></tr></table><script>steal()</script>'}</Markdown>);
  // Waiting for the table first gives the next check its meaning: before the HTML is drawn, the
  // script's text would be absent anyway.
  expect(await screen.findByText('Hourly', {}, { timeout: 30_000 })).toBeOnTheScreen();
  expect(screen.queryByText(/steal/)).toBeNull();
});
