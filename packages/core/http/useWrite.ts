import { type MutateOptions, type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { isEqual, noop } from 'es-toolkit';
import { useCallback, useRef } from 'react';

/**
 * A mutation that does not send the same values again while they are under way: two presses can come before the
 * button is drawn as busy, and then share one answer. Effects may depend on both functions, which keep their
 * identity.
 */
export function useWrite<Result, Failure = Error, Variables = void, Before = unknown>(
  options: UseMutationOptions<Result, Failure, Variables, Before>,
) {
  const mutation = useMutation(options);
  const { mutateAsync: send } = mutation;
  const underWay = useRef<{ variables: Variables; answer: Promise<Result> }>(undefined);

  const mutateAsync = useCallback(
    (variables: Variables, callbacks?: MutateOptions<Result, Failure, Variables, Before>) => {
      if (underWay.current && isEqual(underWay.current.variables, variables)) return underWay.current.answer;
      const answer = send(variables, callbacks);
      const call = { variables, answer };
      const end = () => {
        if (underWay.current === call) underWay.current = undefined;
      };
      underWay.current = call;
      answer.then(end, end);
      return answer;
    },
    [send],
  );
  const mutate = useCallback(
    (...call: Parameters<typeof mutateAsync>) => void mutateAsync(...call).catch(noop),
    [mutateAsync],
  );

  return { ...mutation, mutate, mutateAsync };
}
