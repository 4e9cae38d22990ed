import { type AxiosAdapter, AxiosError } from 'axios';
import { Semaphore, withTimeout } from 'es-toolkit';
import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';

const CONTENT =
  /\/api\/meta\/(contentful|shop-and-dine|art-and-culture|virtual-service|e-shops|facilities)\b/;

/**
 * Android sends five requests to a host at a time, a browser six. Most of what the app asks for is content, so if that
 * service fell silent it would take them all, and flights, tags and bookings would wait behind it.
 */
const turnsAtom = atom(() => new Semaphore(4));

export function withContentInTurn(send: AxiosAdapter): AxiosAdapter {
  return async (request) => {
    if (!CONTENT.test(request.url ?? '')) return send(request);
    const { timeout = 0 } = request;
    const turns = globalStore.get(turnsAtom);
    const askedAt = performance.now();
    const turn = turns.acquire();
    try {
      await withTimeout(() => turn, timeout);
    } catch {
      void turn.then(() => turns.release());
      throw new AxiosError('The content service is silent', AxiosError.ECONNABORTED, request);
    }

    try {
      // The wait was part of it.
      return await send({ ...request, timeout: Math.max(1, timeout - (performance.now() - askedAt)) });
    } finally {
      turns.release();
    }
  };
}
