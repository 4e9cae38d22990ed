import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import type { FailureBody } from '@tarvo/api/records';

/** Runs one write. The query client turns an HTTP error into a failure whose error is the envelope. */
export function useTagMutation<Result extends { data?: { data?: unknown } }, Variables = void>(
  options: UseMutationOptions<Result, FailureBody, Variables>,
) {
  const mutation = useMutation(options);
  return [mutation.data?.data?.data, mutation] as const;
}
