import { useLayoutEffect, useRef, useState } from 'react';
import { type Choices, toggleCode } from './selectionRules';

export interface SelectionProps {
  /** Without it the list keeps its own selection. */
  selectedCodes?: string[];
  defaultSelectedCodes?: string[];
  onSelectionChange?(codes: string[]): void;
}

export function useFilterSelection(
  { selectedCodes, defaultSelectedCodes, onSelectionChange }: SelectionProps,
  choices: Choices,
) {
  const [ownCodes, setOwnCodes] = useState(
    defaultSelectedCodes ?? (choices.allOption ? [choices.allOption.code] : []),
  );
  const selected = selectedCodes ?? ownCodes;

  function commit(code: string, forceSelect?: boolean) {
    const codes = toggleCode(selected, code, choices, forceSelect);
    if (!selectedCodes) setOwnCodes(codes);
    onSelectionChange?.(codes);
  }

  const latestCommit = useRef(commit);
  useLayoutEffect(() => {
    latestCommit.current = commit;
  });
  // Keeps its identity, so that a tick redraws one row and not all of them.
  const [toggle] = useState(() => (code: string) => latestCommit.current(code));

  return { selected, toggle, select: (code: string) => commit(code, true) };
}
