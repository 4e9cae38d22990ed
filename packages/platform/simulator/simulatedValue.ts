import { useSyncExternalStore } from 'react';
import { browserStorage } from './browserStorage';

/** One piece of the simulated phone's state. */
export interface SimulatedValue<T> {
  get(): T;
  set(value: T): void;
  subscribe(listener: (value: T) => void): () => void;
}

const { storage } = browserStorage;
const resets: (() => void)[] = [];

function readStored<T>(key: string, initial: T): T {
  try {
    const text = storage.getItem(key);
    return text === null ? initial : JSON.parse(text);
  } catch {
    return initial;
  }
}

/** With `storedAs` the value survives a reload, under the `localStorage` key "simulator:<storedAs>". */
export function simulatedValue<T>(initial: T, storedAs?: string): SimulatedValue<T> {
  const key = storedAs && `simulator:${storedAs}`;
  const changes = simulatedEvent<T>();
  let current = key ? readStored(key, initial) : initial;

  onSimulatorReset(() => {
    current = initial;
    if (key) storage.removeItem(key);
  });

  return {
    get: () => current,
    set(value) {
      if (Object.is(value, current)) return;
      current = value;
      if (key) storage.setItem(key, JSON.stringify(value));
      changes.emit(value);
    },
    subscribe: changes.subscribe,
  };
}

/** Something that happens on the simulated phone and leaves no state behind. */
export function simulatedEvent<T>() {
  const listeners = new Set<(event: T) => void>();
  return {
    emit(event: T) {
      for (const listener of [...listeners]) listener(event);
    },
    subscribe(listener: (event: T) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export function useSimulatedValue<T>(value: SimulatedValue<T>): T {
  return useSyncExternalStore(value.subscribe, value.get);
}

export function onSimulatorReset(reset: () => void) {
  resets.push(reset);
}

/** Gives the next test a factory-fresh phone. Listeners stay, and are not told. */
export function resetSimulator() {
  for (const reset of resets) reset();
}
