/*
 * Lists, adds, removes and replaces push endpoints on the account that accountOf finds for the
 * request headers.
 */
import type { PushEndpoint } from '@tarvo/api/records';
import type { OperationHandlers } from '../../frame/service';
import { accountOf } from './accounts';

function remove(headers: Headers, { endpoint }: PushEndpoint) {
  const account = accountOf(headers);
  account.endpoints = account.endpoints.filter((other) => other.endpoint !== endpoint);
}

function add(headers: Headers, pushEndpoint: PushEndpoint) {
  const { endpoint, ...platform } = pushEndpoint;
  // Removing first keeps a single entry for an endpoint that is added again, and moves it to the
  // end of the list.
  remove(headers, pushEndpoint);
  accountOf(headers).endpoints.push({ endpoint, enabled: true, platform });
}

export const endpointOperations: OperationHandlers = {
  userControllerGetEndpoints: ({ headers }) => ({ endpoints: accountOf(headers).endpoints }),
  userControllerCreateEndpoints: ({ headers, body }) => add(headers, body),
  userControllerDeleteEndpoints: ({ headers, body }) => remove(headers, body),
  userControllerUpdateEndpoints({ headers, body }) {
    // The old endpoint goes first, so that a replacement by the same endpoint still ends with one
    // entry.
    remove(headers, body.oldEndpoint);
    add(headers, body.newEndpoint);
  },
};
