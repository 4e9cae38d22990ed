/*
 * Keeps one set of translations per language as JSON in the key-value store. What is read back is
 * checked again, so a missing or malformed entry counts as no cache.
 */
import { keyValueStore } from '../keyValueStore';
import type { TranslationSet } from './types';

interface CachedSet {
  texts: TranslationSet;
  version: string | null;
  /** Seconds since 1970. */
  updatedAt: number;
}

const keyOf = (language: string) => `translations:${language}`;

/**
 * Arrays are ruled out by name, since a list of strings would pass the last test. An empty object
 * passes.
 */
export const isTranslationSet = (value: unknown): value is TranslationSet =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  Object.values(value).every((text) => typeof text === 'string');

export function readCache(language: string): CachedSet | undefined {
  try {
    // A missing entry parses to null and then fails the check, while broken JSON throws.
    const cached: CachedSet | null = JSON.parse(keyValueStore.get(keyOf(language)) ?? 'null');
    return isTranslationSet(cached?.texts) ? cached : undefined;
  } catch {
    return undefined;
  }
}

export function writeCache(language: string, cached: CachedSet) {
  keyValueStore.set(keyOf(language), JSON.stringify(cached));
}
