import type { UseMutationOptions } from '@tanstack/react-query';
import type { FailureBody } from '@tarvo/api/records';
import { useWrite } from '../../http/useWrite';

/** Runs one write. The query client turns an HTTP error into a failure whose error is the envelope. */
export function useTagMutation<Result extends { data?: { data?: unknown } }, Variables = void>(
  options: UseMutationOptions<Result, FailureBody, Variables>,
) {
  const mutation = useWrite(options);
  return [mutation.data?.data?.data, mutation] as const;
}
