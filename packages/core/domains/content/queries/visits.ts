/*
 * Reads and posts content visits. Neither hook sends a language, and posting does not refresh the
 * list that was read.
 */
import {
  contentVisitsControllerGetContentVisitsOptions,
  contentVisitsControllerPostContentVisitsMutation,
} from '@tarvo/api/queries';
import { usePayloadMutation, usePayloadQuery } from '../../../http/payloadHooks';

export function useMetaContentfulPostContentVisitsMutation() {
  return usePayloadMutation(contentVisitsControllerPostContentVisitsMutation());
}

export function useMetaContentfulGetContentVisitsQuery() {
  return usePayloadQuery(contentVisitsControllerGetContentVisitsOptions());
}
