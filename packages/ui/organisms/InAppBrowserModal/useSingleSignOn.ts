import { setSingleSignOnCookies } from '@tarvo/core/browser/setSingleSignOnCookies';
import { useEffect, useState } from 'react';

/** True once the page may load, so that its very first request carries the member's cookies. */
export function useSingleSignOn(url: string) {
  const [preparedUrl, setPreparedUrl] = useState<string>();

  useEffect(() => {
    void setSingleSignOnCookies(url).then(() => setPreparedUrl(url));
  }, [url]);

  return preparedUrl === url;
}
