import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { PERSONAL_OPERATION } from '@tarvo/api/generated/personal.gen';

/** The queries whose answer depends on who asks. No key says who did. Two are not named after an operation. */
export const PERSONAL_QUERY = new RegExp(`${PERSONAL_OPERATION.source}|^(bookmarkQuery|loyaltyCoupons)$`);

/** A generated key starts with a record that names its operation; a hand-written one, with the name. */
export const operationOf = ([head]: QueryKey) =>
  String(head instanceof Object && '_id' in head ? head._id : head);

/** Cancels their requests under way too. Screens that are open ask again, as the new user. */
export const forgetPersonalQueries = (queryClient: QueryClient) =>
  queryClient.resetQueries({ predicate: ({ queryKey }) => PERSONAL_QUERY.test(operationOf(queryKey)) });
