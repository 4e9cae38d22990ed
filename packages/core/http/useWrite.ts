import {
  type MutateOptions,
  type MutationFunction,
  type UseMutationOptions,
  useMutation,
} from '@tanstack/react-query';
import { isEqual, noop, withTimeout } from 'es-toolkit';
import { useCallback, useRef } from 'react';
import { answerOf } from './failure';
import { getRealDate } from './serverClock';

/** Whoever waits for the outcome has spent a whole time-out already. */
const PATIENCE_MS = 5_000;

type FindOut<Result, Variables> = (
  variables: Variables,
  sentAt: number,
) => Promise<NoInfer<Result> | undefined>;

export interface WriteOptions<Result, Failure, Variables, Before = unknown>
  extends UseMutationOptions<Result, Failure, Variables, Before> {
  /**
   * What became of a write whose answer never came, sent at that time of the backend's: its result when it was done all the
   * same, and nothing when it was not. Asked before the write is told as failed, and before the same is sent again.
   */
  findOut?: FindOut<Result, Variables>;
}

/** Sends a write, but never one that may have been done already. */
function useSettled<Result, Variables>(
  send: MutationFunction<Result, Variables> | undefined,
  findOut: FindOut<Result, Variables> | undefined,
): typeof send {
  const unanswered = useRef<{ variables: Variables; sentAt: number }>(undefined);
  if (!send || !findOut) return send;

  return async (variables, context) => {
    const earlier = isEqual(unanswered.current?.variables, variables) ? unanswered.current : undefined;
    const sentAt = earlier?.sentAt ?? getRealDate()?.valueOf() ?? Date.now();
    const lookUp = () => withTimeout(() => findOut(variables, sentAt), PATIENCE_MS);
    const settle = (result: Result) => {
      unanswered.current = undefined;
      return result;
    };

    const known = earlier && (await lookUp());
    if (known) return settle(known);
    try {
      return settle(await send(variables, context));
    } catch (failure) {
      if (answerOf(failure) && !earlier) throw failure;
      unanswered.current = { variables, sentAt };
      const outcome = await lookUp().catch(noop);
      if (!outcome) throw failure;
      return settle(outcome);
    }
  };
}

/**
 * A mutation that does not send the same values again while they are under way: two presses can come before the
 * button is drawn as busy, and then share one answer. Effects may depend on both functions, which keep their
 * identity.
 */
export function useWrite<Result, Failure = Error, Variables = void, Before = unknown>({
  findOut,
  ...options
}: WriteOptions<Result, Failure, Variables, Before>) {
  const mutationFn = useSettled(options.mutationFn, findOut);
  const mutation = useMutation({ ...options, mutationFn });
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
