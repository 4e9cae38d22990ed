/**
 * Sets the contract between the registry and its modules: options go in, and one result or status
 * comes back for each global name.
 */
export interface SetupOptions {
  /** Replaces a function that is already there. */
  forceOverride?: boolean;
  enableLogging?: boolean;
  environment?: string;
}

export interface SetupResult {
  name: string;
  ok: boolean;
  wasAlreadyAvailable: boolean;
  error?: string;
}

export interface PolyfillStatus {
  name: string;
  available: boolean;
  type: string;
  isPolyfilled: boolean;
}

export interface Polyfill {
  setup(options: SetupOptions): SetupResult[];
  getStatus(): PolyfillStatus[];
  validate(): boolean;
  cleanup?(): void;
}

/**
 * Turns whatever was thrown into a result, so that a caller handling several names can go on with
 * the next.
 */
export const failedSetup = (name: string, error: unknown): SetupResult => ({
  name,
  ok: false,
  wasAlreadyAvailable: false,
  error: error instanceof Error ? error.message : String(error),
});
