export interface BackKeyPort {
  /** The newest handler is asked first. One that answers true keeps the press from the rest. */
  subscribe(handler: () => boolean): () => void;
}
