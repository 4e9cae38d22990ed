import type { QueryClient, QueryKey } from '@tanstack/react-query';

/** The operations whose answer depends on who asks. No query key says who did. */
export const PERSONAL_OPERATION =
  /^((user|iss|inbox|announcements|luggo|subscription)Controller|(bookmarkQuery|loyaltyCoupons)$)/;

/** A generated key starts with a record that names its operation; a hand-written one, with the name. */
export const operationOf = ([head]: QueryKey) =>
  String(head instanceof Object && '_id' in head ? head._id : head);

/** Cancels their requests under way too. Screens that are open ask again, as the new user. */
export const forgetPersonalQueries = (queryClient: QueryClient) =>
  queryClient.resetQueries({ predicate: ({ queryKey }) => PERSONAL_OPERATION.test(operationOf(queryKey)) });
