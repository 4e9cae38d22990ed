/*
 * Keeps the order of the cards in two forms: the documents that React draws and the shared
 * positions that change during a drag. handleReorder turns the positions back into an order of
 * documents at the drop and reports it after a delay. A list from outside is taken over if it
 * holds other documents, but during a drag it waits for handleDragEnd.
 */
import { haptics } from '@tarvo/platform/haptics';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import {
  type Entry,
  entriesOf,
  getDocumentsFingerprint,
  type Identified,
  positionsOf,
  withCardMoved,
} from './slots';

const REPORT_DELAY_MS = 150;

interface Options<Document> {
  initialDocuments: Document[];
  onOrderChange?(documents: Omit<Entry<Document>, '_uniqueId' | '_initialIndex'>[]): void;
}

/** Cards keep the callbacks of their last drawing, so every handler here reads the newest state from a reference. */
export function useTravelDocumentsReordering<Document extends Identified>({
  initialDocuments,
  onOrderChange,
}: Options<Document>) {
  const [documents, setDocuments] = useState(() => entriesOf(initialDocuments));
  const positions = useSharedValue(positionsOf(documents));
  const shown = useRef(documents);
  const given = useRef({ initialDocuments, onOrderChange });
  const isDragging = useRef(false);
  const reportTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Sets the three copies together, so they agree on the order; the slots are numbered anew from
  // 0.
  function show(entries: Entry<Document>[]) {
    shown.current = entries;
    setDocuments(entries);
    positions.set(positionsOf(entries));
  }

  function applyOutsideChange() {
    const list = given.current.initialDocuments;
    // The fingerprint ignores order, so the owner's list coming back after a report does not reset
    // the cards.
    if (!isDragging.current && getDocumentsFingerprint(list) !== getDocumentsFingerprint(shown.current))
      show(entriesOf(list));
  }

  const onGiven = useEffectEvent(applyOutsideChange);
  useEffect(() => {
    // Must come before onGiven, which reads the list from this reference.
    given.current = { initialDocuments, onOrderChange };
    onGiven();
  }, [initialDocuments, onOrderChange]);

  useEffect(() => () => clearTimeout(reportTimer.current), []);

  const handlePositionChange = (id: string, newPosition: number) => {
    'worklet';
    const moved = withCardMoved(positions.get(), id, newPosition);
    if (moved) positions.set(moved);
  };

  function handleReorder(onCommitted?: () => void) {
    const slots = positions.get();
    // Sorts a copy. Slots of 2 for A-0, 0 for B-1 and 1 for C-2 give B, C, A. The entries keep
    // their _uniqueId, so React keeps the same cards.
    const sorted = [...shown.current].sort((a, b) => (slots[a._uniqueId] ?? 0) - (slots[b._uniqueId] ?? 0));
    show(sorted);
    haptics.selection();
    onCommitted?.();
    const plain = sorted.map(({ _uniqueId, _initialIndex, ...document }) => document);
    // The callback is looked up when the time is over, so one that was replaced meanwhile is not
    // called.
    reportTimer.current = setTimeout(() => given.current.onOrderChange?.(plain), REPORT_DELAY_MS);
  }

  function handleDragStart() {
    isDragging.current = true;
  }

  function handleDragEnd() {
    isDragging.current = false;
    applyOutsideChange();
  }

  return {
    documents,
    positions,
    handlePositionChange,
    handleReorder,
    handleDragStart,
    handleDragEnd,
    isDraggingEnabled: documents.length > 1,
  };
}
