import { Text } from 'react-native';
import { replaceStringWithElement } from './replaceStringWithElement';

test('placeholders are replaced one after the other, and empty parts stay', () => {
  const [terms, privacy] = [<Text key="terms" />, <Text key="privacy" />];
  const withTerms = replaceStringWithElement(['%1$s and %2$s'], '%1$s', terms);
  expect(replaceStringWithElement(withTerms, '%2$s', privacy)).toEqual(['', terms, ' and ', privacy, '']);
});
