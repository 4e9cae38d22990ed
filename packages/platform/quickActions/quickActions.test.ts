/*
 * Checks that a launch shortcut is handed out once per press, although each start loads the port
 * afresh. The mocks' variables lie outside the module registry, so they outlast a restart as the
 * phone's own memory does.
 */
import type { Action } from 'expo-quick-actions';

let mockPressed: Action | undefined;
let mockItems: Action[] = [];
jest.mock('expo-quick-actions', () => ({
  get initial() {
    return mockPressed;
  },
  async setItems(items: Action[]) {
    mockItems = items;
  },
}));

const mockStored = new Map<string, string>();
jest.mock('../keyValueStore', () => ({ keyValueStore: mockStored }));

/** What the app learns as it starts in a process of its own. */
async function start() {
  // Forgets the loaded modules, so the require below runs the port's set-up again.
  jest.resetModules();
  const { QuickActions } = jest.requireActual<typeof import('./index')>('./index.ts');
  const chosen = await QuickActions.popInitialAction();
  // Moves the fake clock on, so that no two starts set their items at the same moment.
  jest.setSystemTime(Date.now() + 1000);
  await QuickActions.setShortcutItems([
    { type: 'map', title: 'Map', icon: 'icQuickActionMap', userInfo: { url: '' } },
  ]);
  return chosen?.type;
}

test('a shortcut opens at each press, but not again when Android starts the ended app by the same one', async () => {
  jest.useFakeTimers();
  await start();
  for (const _press of ['first', 'second']) {
    // Both starts below see this one press; the next round presses the item set since then.
    [mockPressed] = mockItems;
    expect([await start(), await start()]).toEqual(['map', undefined]);
  }
});
