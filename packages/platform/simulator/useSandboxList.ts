import { useEffect, useState } from 'react';

export interface Sample {
  topic: string;
  label: string;
  value: string;
  /** Whether it is printed as a code for the camera. */
  isScannable?: boolean;
}

/** The sandbox's sample logins and codes; none where the page has no sandbox behind it. */
export function useSamples() {
  const [samples, setSamples] = useState<Sample[]>([]);
  useEffect(() => {
    fetch('/__control/samples')
      .then((response) => response.json())
      .then(setSamples, () => setSamples([]));
  }, []);
  return samples;
}
