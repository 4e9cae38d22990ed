import { refusalOf } from './failure';

/** What a page asks of its subject: any query, or stored data that tell the same of themselves. */
export interface Question {
  data: unknown;
  error: unknown;
  isLoading: boolean;
  refetch(): unknown;
}

/**
 * Nobody has answered, or only a member may know, and nothing is known from before. To call the subject empty or missing
 * would be a guess.
 */
export const isUnanswered = ({ data, error }: Pick<Question, 'data' | 'error'>) =>
  (data === undefined || data === null) && Boolean(error) && !refusalOf(error);

const isAnswered = ({ data, error }: Question) => data !== undefined || Boolean(refusalOf(error));

/** How many there are, for the traveller to read. "0" would say that there are none. */
export const countKnownBy = (questions: readonly Question[], count: number) =>
  count || (questions.every(isAnswered) ? 0 : '-');
