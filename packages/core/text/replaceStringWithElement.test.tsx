/*
 * Checks that the result of one replacement can be the input of the next.
 */
import { Text } from 'react-native';
import { replaceStringWithElement } from './replaceStringWithElement';

test('placeholders are replaced one after the other, each under a key of its own, and empty parts stay', () => {
  // Here the second "terms" has key 3. The next pass splits the text before it into three parts,
  // so it ends with key 5.
  const withTerms = replaceStringWithElement(['%1$s, %2$s and %1$s'], '%1$s', <Text>terms</Text>);
  expect(replaceStringWithElement(withTerms, '%2$s', <Text>privacy</Text>)).toMatchObject([
    '',
    { key: '1', props: { children: 'terms' } },
    ', ',
    { key: '3', props: { children: 'privacy' } },
    ' and ',
    { key: '5', props: { children: 'terms' } },
    '',
  ]);
});
