/*
 * Pins that the request time limit covers the body of an answer and not only its headers.
 */
import { httpLoyalty } from './httpLoyalty';
import { LOYALTY_SDK_ERROR } from './types';

test('an answer that begins and then stalls counts as none', async () => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    const start = (body: ReadableStreamDefaultController) =>
      request?.signal?.addEventListener('abort', () => body.error(new Error('aborted')));
    return new Response(new ReadableStream({ start }));
  });
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const list = expect(httpLoyalty.getCouponList('token')).rejects.toThrow(LOYALTY_SDK_ERROR);
  await jest.advanceTimersByTimeAsync(15_000);
  await list;
});
