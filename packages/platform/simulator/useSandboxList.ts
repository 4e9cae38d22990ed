import { useEffect, useState } from 'react';

export interface Sample {
  topic: string;
  label: string;
  value: string;
  /** Whether it is printed as a code for the camera. */
  isScannable?: boolean;
}

/** A list from under the sandbox's `/__control`; empty where the page has no sandbox behind it. */
export function useSandboxList<Item>(path: string) {
  const [items, setItems] = useState<Item[]>([]);
  useEffect(() => {
    fetch(`/__control/${path}`)
      .then((response) => response.json())
      .then(setItems, () => setItems([]));
  }, [path]);
  return items;
}

/** The sandbox's sample logins and codes. */
export const useSamples = () => useSandboxList<Sample>('samples');
