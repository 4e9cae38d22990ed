/*
 * Wraps `useWrite` and returns the payload from inside the response, undefined while there is
 * none, beside the mutation itself.
 */
import type { UseMutationOptions } from '@tanstack/react-query';
import { useWrite } from '../../http/useWrite';

/** Runs one write. */
export function useTagMutation<Result extends { data?: { data?: unknown } }, Variables = void>(
  options: UseMutationOptions<Result, Error, Variables>,
) {
  const mutation = useWrite(options);
  return [mutation.data?.data?.data, mutation] as const;
}
