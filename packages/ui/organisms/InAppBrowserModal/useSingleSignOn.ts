import { setSingleSignOnCookies } from '@tarvo/core/browser/setSingleSignOnCookies';
import { webCookies } from '@tarvo/platform/webCookies';
import { useEffect, useState } from 'react';

/** True once the page may load, so that its very first request carries the member's cookies. */
export function useSingleSignOn(url: string, isPrivate: boolean) {
  const [preparedUrl, setPreparedUrl] = useState<string>();

  useEffect(() => {
    void setSingleSignOnCookies(url).then(() => setPreparedUrl(url));
  }, [url]);

  // Not with the web view, which is replaced whenever the connection comes back.
  useEffect(() => {
    if (isPrivate) return () => void webCookies.clearPrivate().catch(console.warn);
  }, [isPrivate]);

  return preparedUrl === url;
}
