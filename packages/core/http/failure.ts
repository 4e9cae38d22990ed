import type { FailureBody } from '@tarvo/api/records';
import { type AxiosResponse, isAxiosError } from 'axios';

/** The backend's no, and the reason that it gave. */
export interface Refusal {
  httpStatus: number;
  code?: number;
  message?: string;
}

/** The backend was too busy to say anything about what it was asked. */
const BUSY = [408, 425, 429];

/**
 * Every operation rejects when it is not answered as described. This tells the two kinds apart: a refusal is an
 * answer, and may be told as one. Nothing means that nobody answered: no line, a time-out, a fault of the server's, or
 * an answer without its data. Then nobody knows, and the app must not say that something does not exist or is wrong.
 */
export function refusalOf(error: unknown): Refusal | undefined {
  const response: AxiosResponse<FailureBody | undefined> | undefined = isAxiosError(error)
    ? error.response
    : undefined;
  if (!response || response.status < 400 || response.status >= 500 || BUSY.includes(response.status))
    return undefined;
  return { httpStatus: response.status, ...response.data?.status };
}
