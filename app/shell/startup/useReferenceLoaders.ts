import type { ReferenceLoader } from '@tarvo/core/startup/useReferenceLoader';

/** In the order in which a run starts them. */
export function useReferenceLoaders(): ReferenceLoader[] {
  return [];
}
