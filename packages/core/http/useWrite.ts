import { type MutateOptions, type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { isEqual, noop } from 'es-toolkit';
import { useCallback, useRef } from 'react';

/**
 * A mutation that does not send the same values again while they are under way. Two presses can come before the
 * button is drawn as busy; the first goes on with the answer, and the second is dropped. Effects may depend on both
 * functions: they keep their identity.
 */
export function useWrite<Result, Failure, Variables>(
  options: UseMutationOptions<Result, Failure, Variables>,
) {
  const mutation = useMutation(options);
  const { mutateAsync: send } = mutation;
  const underWay = useRef<{ variables: Variables }>(undefined);

  const mutateAsync = useCallback(
    async (
      variables: Variables,
      callbacks?: MutateOptions<Result, Failure, Variables, unknown>,
    ): Promise<Result> => {
      if (underWay.current && isEqual(underWay.current.variables, variables)) return new Promise(noop);
      const call = { variables };
      underWay.current = call;
      try {
        return await send(variables, callbacks);
      } finally {
        if (underWay.current === call) underWay.current = undefined;
      }
    },
    [send],
  );
  const mutate = useCallback(
    (...call: Parameters<typeof mutateAsync>) => void mutateAsync(...call).catch(noop),
    [mutateAsync],
  );

  return { ...mutation, mutate, mutateAsync };
}
