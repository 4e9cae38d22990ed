/*
 * Gives a component the persisted persona selection and a setter that changes its isUserLastAction
 * flag alone.
 */
import { useAtom } from 'jotai';
import { selectedPersonaAtom } from './selectedPersonaAtom';

export function usePersonaData() {
  const [selectedPersonaData, setSelection] = useAtom(selectedPersonaAtom);
  return {
    selectedPersonaData,
    setIsUserLastAction: (isUserLastAction: boolean) =>
      setSelection((selection) => ({ ...selection, isUserLastAction })),
  };
}
