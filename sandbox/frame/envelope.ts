import { STATUS_CODES } from 'node:http';

export function envelope(
  status: number,
  { code = status, message = STATUS_CODES[status], data }: EnvelopeParts = {},
) {
  return Response.json({ status: { code, message }, data }, { status });
}

interface EnvelopeParts {
  code?: number;
  message?: string;
  data?: unknown;
}

/** Thrown by a handler to answer with a failure. `code` is the envelope's, where it is not the HTTP status. */
export class ApiFailure extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly code = status,
  ) {
    super(message);
  }
}
