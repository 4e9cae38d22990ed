/*
 * Fetches the recommendations of one carousel and measures how long that takes with a performance
 * trace. The hook passes the current language and extension to the fetch function, which wraps the
 * request between the start and the stop of the trace.
 */
import { recommendationEngineControllerGetCarouselRecommendations } from '@tarvo/api/operations';
import type { RecommendationEngineControllerGetCarouselRecommendationsData } from '@tarvo/api/records';
import { logAnalyticsFailure } from '../../../analytics/logAnalyticsFailure';
import {
  registerPerformanceTrace,
  stopPerformanceTraceByTraceRecord,
} from '../../../analytics/traceRegistry';
import { PERFORMANCE_TRACES } from '../../../analytics/traces';
import { useOperationQuery } from '../../../http/payloadHooks';
import { useBackendLanguage } from '../../../language/useBackendLanguage';

type RequestBody = RecommendationEngineControllerGetCarouselRecommendationsData['body'];

async function fetchRecommendations(carouselType: string, body: RequestBody) {
  const record = registerPerformanceTrace(PERFORMANCE_TRACES.FETCH_RECOMMENDATION_DATA, { carouselType });
  // Not awaited, so the request does not wait for the trace, and a failed start is only logged.
  // There may be no record at all, hence the `?.`.
  record?.trace.start().catch(logAnalyticsFailure);
  try {
    // The `await` matters: without it, `finally` would stop the trace before the answer arrives.
    return await recommendationEngineControllerGetCarouselRecommendations({ path: { carouselType }, body });
  } finally {
    // Runs after a failure too, so a failed request does not leave its trace open.
    stopPerformanceTraceByTraceRecord(record);
  }
}

/** Neither language nor extension is in the key: a change of them counts from the next fetch on. */
export function useMetaPostRecommendationCarouselQuery(
  carouselType: string,
  extension: RequestBody['extension'],
  options: { enabled?: boolean; retry?: boolean | number } = {},
) {
  const lang = useBackendLanguage();
  return useOperationQuery({
    queryKey: ['recommendationEngineControllerGetCarouselRecommendations', carouselType],
    // Made anew on each render, so a later fetch sends the latest language and extension.
    queryFn: () => fetchRecommendations(carouselType, { lang, extension }),
    gcTime: 0,
    ...options,
  });
}
