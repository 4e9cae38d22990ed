import { useEffect, useState } from 'react';

/** The sandbox's sample logins and codes; none where the page has no sandbox behind it. */
export function useSamples() {
  const [samples, setSamples] = useState<{ label: string; value: string }[]>([]);
  useEffect(() => {
    fetch('/__control/samples')
      .then((response) => response.json())
      .then(setSamples, () => setSamples([]));
  }, []);
  return samples;
}
