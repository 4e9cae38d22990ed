import { fileDownload } from '@tarvo/platform/fileDownload';
import type { DownloadedFile } from '@tarvo/platform/fileDownload/types';
import { settings } from '@tarvo/settings';
import { parseUrl } from '../../../links/parseUrl';
import { debugLogger } from '../../../logging/debugLogger';

const debug = debugLogger('tarvo:core:utils:filesystem');

/** The update's overlay cannot be dismissed, so a stalled transfer has to end by itself. */
const TIME_LIMIT_MS = 120_000;

/** Only the sandbox may speak plain HTTP, and a release has none. */
function isTrustedSource({ origin }: URL) {
  const { sandboxHost } = settings;
  return origin.startsWith('https://') || (sandboxHost !== undefined && origin.endsWith(`.${sandboxHost}`));
}

export function discardFile(file: DownloadedFile) {
  file.flush().catch((error) => debug('Could not delete', file.path, error));
}

/** Rejects, and leaves no file, unless a trusted source answers with success. */
export async function downloadTempFile(
  url: string,
  { appendExt }: { appendExt: string },
  headers?: Record<string, string>,
) {
  // Asked for as it is judged here, since a phone may read the text itself as another address.
  const source = parseUrl(url);
  if (!source || !isTrustedSource(source)) throw new Error('Refused to download without encryption');
  const transfer = new AbortController();
  const timer = setTimeout(() => transfer.abort(), TIME_LIMIT_MS);
  const file = await fileDownload
    .toTemporaryFile(source.href, appendExt, { headers, signal: transfer.signal })
    .finally(() => clearTimeout(timer));
  if (file.status >= 200 && file.status < 300) return file;
  discardFile(file);
  throw new Error(`The download was answered with ${file.status}`);
}
