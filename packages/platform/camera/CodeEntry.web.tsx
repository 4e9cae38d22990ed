/*
 * Renders a form through which a browser user submits a code as if the camera had read it.
 * Scannable samples feed the suggestions, but any typed text will do. Submitting passes the text
 * and the chosen type to onScan, and the button is disabled while the camera is paused.
 */
import { useId, useState } from 'react';
import { useSamples } from '../simulator/useSandboxList';
import type { CodeType } from './types';

interface CodeEntryProps {
  codeTypes: readonly CodeType[];
  isActive: boolean;
  onScan(value: string, type?: CodeType): void;
}

/** A browser's way of holding a code before the camera. */
export function CodeEntry({ codeTypes, isActive, onScan }: CodeEntryProps) {
  const listId = useId();
  const samples = useSamples().filter(({ isScannable }) => isScannable);
  const [value, setValue] = useState('');
  const [typeIndex, setTypeIndex] = useState(0);

  return (
    <form
      className="sim-camera"
      onSubmit={(event) => {
        // Otherwise the browser would submit the form itself and reload the page.
        event.preventDefault();
        // The options follow the order of codeTypes, so index 1 is its second type. An empty list
        // gives undefined.
        onScan(value, codeTypes[typeIndex]);
      }}
    >
      <b>{isActive ? 'Simulated camera' : 'Camera paused'}</b>
      <input
        aria-label="Code"
        placeholder="Type or pick a code"
        list={listId}
        autoComplete="off"
        value={value}
        onChange={({ target }) => setValue(target.value)}
      />
      <datalist id={listId}>
        {samples.map(({ label, value: code }) => (
          <option key={code} label={label} value={code} />
        ))}
      </datalist>
      <select aria-label="Code type" onChange={({ target }) => setTypeIndex(target.selectedIndex)}>
        {codeTypes.map((type) => (
          <option key={type}>{type}</option>
        ))}
      </select>
      <button type="submit" disabled={!isActive}>
        Scan
      </button>
    </form>
  );
}
