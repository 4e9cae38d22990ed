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

const UNAUTHORIZED = 401;
const INVALID_ACCESS_TOKEN = 4013;

export const isInvalidAccessTokenResponse = (body?: FailureBody) =>
  body?.status?.code === INVALID_ACCESS_TOKEN;

/** Another service's word for it that only a member may ask this. */
export class LoginNeededError extends Error {}

/**
 * Every operation rejects when it is not answered as described. This gives what the backend itself said to it, in its own
 * envelope. Nothing means that nobody answered: no line, a time-out, a fault of the server's, an answer without its data,
 * or a page of the gateway, which refuses in the backend's place while that is stopped.
 */
export function answerOf(error: unknown): Refusal | undefined {
  if (error instanceof LoginNeededError) return { httpStatus: UNAUTHORIZED };
  const response: AxiosResponse<FailureBody | undefined> | undefined = isAxiosError(error)
    ? error.response
    : undefined;
  const status = response?.data?.status;
  if (!response || response.status < 400 || response.status >= 500 || BUSY.includes(response.status))
    return undefined;
  return typeof status?.code === 'number' ? { httpStatus: response.status, ...status } : undefined;
}

/** Only a member may ask this, and nobody is logged in, or no longer. It says nothing of what was asked. */
export function isLoginNeeded(error: unknown) {
  const answer = answerOf(error);
  return answer?.httpStatus === UNAUTHORIZED || answer?.code === INVALID_ACCESS_TOKEN;
}

/**
 * A no to the question itself, which may be told as one. Without it nobody knows, and the app must not say that something
 * does not exist or is wrong.
 */
export const refusalOf = (error: unknown) => (isLoginNeeded(error) ? undefined : answerOf(error));
