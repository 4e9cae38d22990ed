import type { ReactNode } from 'react';

/** Puts an element, such as a link, in the place of every marker in a translated text. */
export function replaceStringWithElement(input: ReactNode, marker: string, element: ReactNode): ReactNode[] {
  if (Array.isArray(input)) return input.flatMap((item) => replaceStringWithElement(item, marker, element));
  if (typeof input !== 'string') return [input];
  return input.split(marker).flatMap((part, index) => (index === 0 ? [part] : [element, part]));
}
