/**
 * Shares a message; the promise does not tell how it ended.
 */
export interface SharePort {
  share(content: { message: string; title?: string }): Promise<void>;
}
