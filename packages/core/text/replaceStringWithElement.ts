import { cloneElement, isValidElement, type ReactNode } from 'react';

function interleave(input: ReactNode, marker: string, element: ReactNode): ReactNode[] {
  if (Array.isArray(input)) return input.flatMap((item) => interleave(item, marker, element));
  if (typeof input !== 'string') return [input];
  return input.split(marker).flatMap((part, index) => (index === 0 ? [part] : [element, part]));
}

/** Puts an element, such as a link, in the place of every marker in a translated text, keyed by its place. */
export const replaceStringWithElement = (input: ReactNode, marker: string, element: ReactNode): ReactNode[] =>
  interleave(input, marker, element).map((part, key) =>
    isValidElement(part) ? cloneElement(part, { key }) : part,
  );
