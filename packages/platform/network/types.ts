/** Null while the state is unknown. */
export type Connectivity = boolean | null;

export interface NetworkPort {
  isConnected(): Connectivity;
  /** The listener gets the current reading shortly after subscribing, and then every change. */
  subscribe(listener: (isConnected: Connectivity) => void): () => void;
  /** Takes a new reading. */
  refresh(): Promise<Connectivity>;
}
