/*
 * Renders one message whose body mixes bold text, entities, blank lines and an image, and checks
 * the preview text that reaches the screen.
 */
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { renderInApp } from '@tarvo/testing/render';
import { screen } from '@testing-library/react-native';
import { MessageSummary } from './MessageSummary';

const MESSAGE: InboxMessage = {
  id: 'M',
  type: 'personal',
  source: 'inbox',
  title: 'Hello',
  body: '**Tea**&nbsp;&amp; cake\n\nFrom three\n\n![A cup](/cup.png "Tea (hot)")',
  deliveryTimestamp: 0,
  read: true,
};

test('the preview shows what the message says, without markup and blank lines', async () => {
  await renderInApp(<MessageSummary message={MESSAGE} />);
  // The default normalizer would collapse the line break into a space; String leaves the text as
  // it was rendered.
  expect(screen.getByText('Tea & cake\nFrom three', { normalizer: String })).toBeOnTheScreen();
});
