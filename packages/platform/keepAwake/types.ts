/** Keeps the screen on while the work runs: a phone that goes to sleep stops the app. */
export type KeepAwakePort = <Result>(work: () => Promise<Result>) => Promise<Result>;
