import { device } from '../device/index.web';
import type { BackKeyPort } from './types';

const handlers = new Set<() => boolean>();

/** Answers whether the app took the press. An iPhone has no back key, so there it never does. */
export function pressBackKey() {
  return device.os() === 'android' && [...handlers].reverse().some((handler) => handler());
}

export const backKey: BackKeyPort = {
  subscribe(handler) {
    handlers.add(handler);
    return () => void handlers.delete(handler);
  },
};
