import type { Action } from 'expo-quick-actions';

let mockChoose: (action: Pick<Action, 'id'>) => void;
jest.mock('expo-quick-actions', () => ({
  addListener(listener: typeof mockChoose) {
    mockChoose = listener;
  },
}));

const { QuickActions } = jest.requireActual<typeof import('./index')>('./index.ts');

test('a shortcut that opens the app again after Back waits for its new screen', async () => {
  const whileOpen = jest.fn();
  const close = QuickActions.subscribe(whileOpen);
  mockChoose({ id: 'map' });
  close();
  mockChoose({ id: 'scan' });

  expect(whileOpen.mock.calls).toEqual([[{ type: 'map' }]]);
  expect([await QuickActions.popInitialAction(), await QuickActions.popInitialAction()]).toEqual([
    { type: 'scan' },
    undefined,
  ]);
});
