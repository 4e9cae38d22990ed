/**
 * The one clipboard call, which reports no outcome when it resolves.
 */
export interface ClipboardPort {
  copy(text: string): Promise<void>;
}
