import { defineState } from './state';

const clock = defineState(() => ({ offsetMs: 0, dateSkewMs: 0 }));

/** The sandbox's time, in milliseconds. Services ask this and never `Date`. */
export const now = () => Date.now() + clock().offsetMs;

export const dateHeader = () => new Date(now() + clock().dateSkewMs).toUTCString();

export function setClock(time: number) {
  clock().offsetMs = time - Date.now();
}

/** Moves only the `Date` header, away from the time that the data follows. */
export function setDateSkew(ms: number) {
  clock().dateSkewMs = ms;
}
