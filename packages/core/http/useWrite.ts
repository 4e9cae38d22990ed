import { type MutateOptions, type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { isEqual, noop } from 'es-toolkit';
import { useRef } from 'react';

/**
 * A mutation that does not send the same values again while they are under way. Two presses can come before the
 * button is drawn as busy; the first goes on with the answer, and the second is dropped.
 */
export function useWrite<Result, Failure, Variables>(
  options: UseMutationOptions<Result, Failure, Variables>,
) {
  const mutation = useMutation(options);
  const underWay = useRef<{ variables: Variables }>(undefined);

  async function mutateAsync(
    variables: Variables,
    callbacks?: MutateOptions<Result, Failure, Variables, unknown>,
  ): Promise<Result> {
    if (underWay.current && isEqual(underWay.current.variables, variables)) return new Promise(noop);
    const call = { variables };
    underWay.current = call;
    try {
      return await mutation.mutateAsync(variables, callbacks);
    } finally {
      if (underWay.current === call) underWay.current = undefined;
    }
  }

  const mutate = (...call: Parameters<typeof mutateAsync>) => void mutateAsync(...call).catch(noop);
  return { ...mutation, mutate, mutateAsync };
}
