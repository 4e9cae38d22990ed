/*
 * Sends one request to a configured service and checks the answer against a schema. Failures of
 * the connection, refusals and unreadable answers all surface as a WalletError, whose code tells
 * callers what to do next.
 */
import { network } from '@tarvo/platform/network';
import { configuration } from '../configuration';
import { WalletError } from '../WalletError';
import { parseAnswer, type Shape } from './parseAnswer';

const TIMEOUT_MS = 20_000;

async function send(url: string, key: string, body?: object) {
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), TIMEOUT_MS);
  try {
    const response = await fetch(url, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', 'X-Api-Key': key },
      body: body && JSON.stringify(body),
      signal: timeout.signal,
    });
    // The body is read inside the try, so the 20-second limit covers it as well as the headers.
    return { isOk: response.ok, text: await response.text() };
  } catch {
    throw new WalletError(network.isConnected() === false ? 'offline' : 'failed');
  } finally {
    clearTimeout(timer);
  }
}

/** Calls the issuing service or the airlines' platform; with a body, it posts. */
export async function callService<Value>(
  service: 'wallet' | 'platform',
  path: string,
  shape: Shape<Value>,
  body?: object,
) {
  // Only a plain false stops the call, so an unknown connection state still lets it try.
  if (network.isConnected() === false) throw new WalletError('offline');
  const { apiConfig } = configuration();
  const { isOk, text } = await send(
    apiConfig[`${service}ApiBaseUrl`] + path,
    apiConfig[`${service}ApiKey`],
    body,
  );
  if (isOk) return parseAnswer(text, shape);
  // A refusal body that does not fit the schema makes parseAnswer throw 'failed' instead.
  throw new WalletError((await parseAnswer(text, ({ refusal }) => refusal)).error);
}
