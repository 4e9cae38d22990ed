/*
 * Wraps the backend's push end point operations as hooks. Creating and deleting pass through a
 * repeat guard at module level, so its limit holds across all components and remounts; updating
 * and reading don't. A refused call rejects like a failed request, and its caller has to try again
 * later.
 */
import {
  userControllerCreateEndpoints,
  userControllerDeleteEndpoints,
  userControllerUpdateEndpoints,
} from '@tarvo/api/operations';
import { userControllerGetEndpointsOptions } from '@tarvo/api/queries';
import type { PushEndpoint } from '@tarvo/api/records';
import { atom } from 'jotai';
import type { UserCredentials } from '../../auth/credentials';
import { usePayloadQuery } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { globalStore } from '../../storage/globalStore';

const REPEAT_GUARD_MS = 10_000;

/** Refuses a call soon after the last accepted one, whichever component made it and however it ended. */
function withRepeatGuard<Options, Result>(send: (options: Options) => Promise<Result>) {
  // One time per wrapped operation: a create straight after a delete passes, a second create
  // doesn't.
  const acceptedAtAtom = atom(0);
  return async (options: Options) => {
    // Nothing is awaited between reading and storing the time, so two calls at once can't both
    // pass. After a call accepted at 0 ms, one at 9,999 ms is refused and one at 10,000 ms is
    // sent; a refusal doesn't extend the wait.
    const now = Date.now();
    if (now - globalStore.get(acceptedAtAtom) < REPEAT_GUARD_MS)
      throw new Error('Please wait before trying again.');
    globalStore.set(acceptedAtAtom, now);
    return send(options);
  };
}

const createEndPoint = withRepeatGuard((options: { body: PushEndpoint }) =>
  userControllerCreateEndpoints(options),
);
const deleteEndPoint = withRepeatGuard((options: { body: PushEndpoint; _sender?: UserCredentials }) =>
  userControllerDeleteEndpoints(options),
);

function useEndPointMutation<Variables, Result extends { data?: { data?: unknown } }>(
  operation: string,
  send: (variables: Variables) => Promise<Result>,
) {
  const mutation = useWrite({ mutationKey: [operation], mutationFn: send });
  // Unwraps the response and then the body's own data field; undefined until a call has succeeded.
  return [mutation.data?.data?.data, mutation] as const;
}

export const useProfileCreateEndPointsMutation = () =>
  useEndPointMutation('userControllerCreateEndpoints', createEndPoint);

export const useProfileDeleteEndPointsMutation = () =>
  useEndPointMutation('userControllerDeleteEndpoints', deleteEndPoint);

export const useProfileUpdateEndPointsMutation = () =>
  useEndPointMutation(
    'userControllerUpdateEndpoints',
    (body: { oldEndpoint: PushEndpoint; newEndpoint: PushEndpoint }) =>
      userControllerUpdateEndpoints({ body }),
  );

export const useProfileEndPointsLazyQuery = () =>
  usePayloadQuery({ ...userControllerGetEndpointsOptions(), enabled: false, staleTime: 'static' });
