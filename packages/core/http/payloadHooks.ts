import { type QueryKey, type UseQueryOptions, useQueryClient } from '@tanstack/react-query';
import { useScreenQuery } from './useScreenQuery';
import { useWrite, type WriteOptions } from './useWrite';

interface HasPayload {
  data?: unknown;
}

/**
 * Runs generated query options. Gives the envelope's payload, the query's state, and a way to wait for the
 * payload: that answers with the cached one, else joins the fetch under way, and rejects when the fetch fails.
 */
export function usePayloadQuery<Envelope extends HasPayload, Failure, Key extends QueryKey>(
  options: UseQueryOptions<Envelope, Failure, Envelope, Key>,
) {
  const queryClient = useQueryClient();
  const query = useScreenQuery(options);
  const payload: Envelope['data'] | undefined = query.data?.data;
  const waitForPayload = async (): Promise<Envelope['data']> =>
    (await queryClient.ensureQueryData(options)).data;
  return [payload, query, waitForPayload] as const;
}

/** Runs a query that calls an operation itself. */
export function useOperationQuery<Result extends { data?: HasPayload }>(options: UseQueryOptions<Result>) {
  const query = useScreenQuery(options);
  const payload: NonNullable<Result['data']>['data'] | undefined = query.data?.data?.data;
  return [payload, query] as const;
}

/** What a write that was done would have answered, when that got lost. */
export const DONE = { status: { code: 200 } };

export function usePayloadMutation<Envelope extends HasPayload, Failure = Error, Variables = void>(
  options: WriteOptions<Envelope, Failure, Variables>,
) {
  const mutation = useWrite(options);
  const payload: Envelope['data'] | undefined = mutation.data?.data;
  return [payload, mutation] as const;
}
