/*
 * Logs a search term together with whether it found any shops.
 */
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { useEffect } from 'react';

export function useSearchReport(term: string, resultCount: number) {
  const { logButtonClick } = useTrackingHelper();

  // A changed count reports the same term again, for example when shops arrive after the term was
  // typed. An empty term is not reported.
  useEffect(() => {
    if (!term) return;
    const eventType = resultCount > 0 ? 'queryResult' : 'noResult';
    logButtonClick({ buttonName: 'shopListSearch', firebase: { eventType, eventParams: { term } } });
  }, [term, resultCount, logButtonClick]);
}
