/*
 * Checks whether a text ends up in an italic face or skewed, for a given platform, language and
 * set of props, and that text slanted by character still reads as one.
 */
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { Typography, type TypographyProps } from './Typography';

/**
 * Repeats the angle set in `Typography`, so the two have to change together.
 */
const SKEW = { transform: [{ skewX: '-12deg' }] };
const ITALIC = { fontStyle: 'italic' } as const;

// The third row pins a limit: an italic inside an array of styles is not looked for, so the text
// keeps its `fontStyle`.
test.each<['ios' | 'android', 'en' | 'ja', TypographyProps, boolean]>([
  ['ios', 'ja', { variant: 'small3Italic' }, true],
  ['ios', 'ja', { style: ITALIC }, true],
  ['ios', 'ja', { style: [ITALIC] }, false],
  ['ios', 'en', { variant: 'small3Italic' }, false],
  ['android', 'ja', { variant: 'small3Italic', isCharacterItalicTextEnabled: true }, false],
])('on %s in %s, %j is skewed in place of italic: %s', async (os, language, props, isSkewed) => {
  await renderInApp(<Typography {...props}>Gate</Typography>, { os, language });
  expect(screen.getByText('Gate')).toHaveStyle(isSkewed ? { fontStyle: 'normal', ...SKEW } : ITALIC);
});

test('slanting by character keeps each grapheme whole, and the text readable as one', async () => {
  // The second is a letter with a combining mark, the third several people joined into one
  // picture. Splitting by code point would break both.
  const characters = ['搭', 'か\u3099', '👨‍👩‍👧'];
  const text = characters.join('');
  await renderInApp(<Typography isCharacterItalicTextEnabled>{text}</Typography>, {
    os: 'ios',
    language: 'ja',
  });
  for (const character of characters) expect(screen.getByText(character)).toHaveStyle(SKEW);
  expect(screen.getByLabelText(text)).toBeOnTheScreen();
});
