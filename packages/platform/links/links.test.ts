import { Linking } from 'react-native';
import type { OpenedLink } from './types';

const { links } = jest.requireActual<typeof import('./index')>('./index.ts');

test('each start of the app screen opens the link that started it, also in one process', async () => {
  const initialUrl = jest.spyOn(Linking, 'getInitialURL');
  const opened: OpenedLink['uri'][] = [];
  for (const url of ['tarvo://me', 'tarvo://map', null]) {
    initialUrl.mockResolvedValueOnce(url);
    const unsubscribe = links.subscribe({ onOpenStart() {}, onOpenComplete: ({ uri }) => opened.push(uri) });
    await new Promise(setImmediate);
    unsubscribe();
  }
  expect(opened).toEqual(['tarvo://me', 'tarvo://map']);
});
