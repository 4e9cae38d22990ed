/*
 * Renders a disclaimer of two Japanese characters as on iOS, and checks that a single character
 * lacks the 95% width while the labelled box wraps and centres them.
 */
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { DisclaimerRow } from './ListLayer';

test('the small print keeps its characters in lines where each is slanted by itself', async () => {
  await renderInApp(<DisclaimerRow text="変更" />, { os: 'ios', language: 'ja' });
  expect(screen.getByText('変')).not.toHaveStyle({ width: '95%' });
  expect(screen.getByLabelText('変更')).toHaveStyle({ flexWrap: 'wrap', justifyContent: 'center' });
});
