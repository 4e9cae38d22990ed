/**
 * Names document reader failures, and keeps the underlying error as cause.
 */
export class DocumentReaderModuleError extends Error {
  override name = 'DocumentReaderModuleError';

  constructor(message: string, cause?: unknown) {
    super(message);
    if (cause instanceof Error) this.cause = cause;
  }
}
