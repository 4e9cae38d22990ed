import type { z } from 'zod';
import { WalletError } from '../WalletError';
import type { SCHEMAS } from './schemas';

export type Shape<Value> = (schemas: typeof SCHEMAS) => z.ZodType<Value>;

/** The schemas load on first use, which keeps their library out of the app's start. */
export const loadSchema = async <Value>(shape: Shape<Value>) => shape((await import('./schemas')).SCHEMAS);

export async function parseAnswer<Value>(text: string, shape: Shape<Value>) {
  const schema = await loadSchema(shape);
  try {
    return schema.parse(JSON.parse(text));
  } catch {
    // The parser's own error would quote the document.
    throw new WalletError('failed');
  }
}
