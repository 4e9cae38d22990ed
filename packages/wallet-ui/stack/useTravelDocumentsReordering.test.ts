/*
 * Checks the slot arithmetic and the reordering hook. The hook tests call the handlers of the
 * first drawing, as a card that was not drawn again does, and compare the shown order as a string
 * of ids.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { act, renderHook } from '@testing-library/react-native';
import { slotAt, withCardMoved } from './slots';
import { useTravelDocumentsReordering } from './useTravelDocumentsReordering';

const documentsOf = (ids: string) => [...ids].map((credentialId) => ({ credentialInfo: { credentialId } }));

async function renderStack(ids: string) {
  jest.useFakeTimers();
  const onOrderChange = jest.fn();
  const view = await renderHook(
    (list: string) => useTravelDocumentsReordering({ initialDocuments: documentsOf(list), onOrderChange }),
    { initialProps: ids },
  );
  const shown = () =>
    view.result.current.documents.map(({ credentialInfo }) => credentialInfo.credentialId).join('');
  return { ...view, onOrderChange, shown, firstHandlers: view.result.current };
}

// Cards lie 70 apart: 104 / 70 is about 1.49 and rounds to 1, while 105 / 70 is 1.5 and rounds to
// 2. The last two rows are held to the first and the last slot.
test.each([
  [104, 1],
  [105, 2],
  [-80, 0],
  [900, 2],
])('a card %d points down is in slot %d', (offset, slot) => {
  expect(slotAt(offset, 70, 3)).toBe(slot);
});

// Moving A from 0 to 2 shifts B and C up by one. B is already in slot 1 and X has no slot, so
// neither moves anything.
test.each([
  ['A', 2, { A: 2, B: 0, C: 1 }],
  ['C', 1, { A: 0, B: 2, C: 1 }],
  ['B', 1, undefined],
  ['X', 1, undefined],
])('moving %s to slot %d', (id, slot, positions) => {
  expect(withCardMoved({ A: 0, B: 1, C: 2 }, id, slot)).toEqual(positions);
});

test('a drop is reported once, 150 ms later, and the same documents in another order change nothing', async () => {
  const { firstHandlers, shown, onOrderChange, rerender } = await renderStack('ABC');
  firstHandlers.handlePositionChange('A-0', 2);
  await act(() => firstHandlers.handleReorder());
  expect(deviceLog('haptics.selection')).toHaveLength(1);

  await act(() => jest.advanceTimersByTime(149));
  expect(onOrderChange).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1));
  expect(onOrderChange.mock.calls).toEqual([[documentsOf('BCA')]]);

  // CAB holds the same three ids, so the order of the drop stays.
  await rerender('CAB');
  expect(shown()).toBe('BCA');
});

test("a document that arrives during a drag waits for the drop, and survives a card's old callbacks", async () => {
  const { firstHandlers, shown, rerender } = await renderStack('AB');
  firstHandlers.handleDragStart();
  await rerender('ABC');
  expect(shown()).toBe('AB');

  // The same sequence as at the end of a card's pan: first the drag end, then the reorder.
  await act(() => {
    firstHandlers.handleDragEnd();
    firstHandlers.handleReorder();
  });
  expect(shown()).toBe('ABC');
});
