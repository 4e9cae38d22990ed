import { type FetchQueryOptions, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { network } from '@tarvo/platform/network';
import { unlessStalled } from './unlessStalled';

const FRESH_MS = 60_000;

/** The backend's answer. Without one in time, `late` ends when it has come after all. */
interface Outcome<Answer> {
  answer?: Answer;
  late?: Promise<Answer>;
}

/** Sends a search. The same search sent again joins the one under way, or gets the answer that has just come. */
export function useSearchRequest() {
  const queryClient = useQueryClient();

  return async <Answer, Failure, Key extends QueryKey>(
    options: FetchQueryOptions<Answer, Failure, Answer, Key>,
    onFailure: (error: unknown) => void,
  ): Promise<Outcome<Answer>> => {
    if (!network.isConnected()) return {};
    const request = queryClient.fetchQuery({ ...options, staleTime: FRESH_MS, retry: false });
    request.catch(onFailure);
    const answer = await unlessStalled(request);
    return answer ? { answer } : { late: request };
  };
}
