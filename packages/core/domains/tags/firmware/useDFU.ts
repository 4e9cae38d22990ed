/*
 * Runs a firmware update behind a hook: a caller starts it with a tag's address, and native
 * progress events fill `percentage` meanwhile. The device is kept awake for the whole run,
 * download included, while only the installation is wrapped in `whileUpdating`.
 */
import { firmwareUpdate } from '@tarvo/platform/firmwareUpdate';
import { keepAwake } from '@tarvo/platform/keepAwake';
import { useEffect, useState } from 'react';
import { isIOS } from '../../../device/platform';
import { debugLogger } from '../../../logging/debugLogger';
import { whileUpdating } from '../pro/connections';
import { DFUError } from './DFUError';
import { discardFile, downloadTempFile } from './downloadTempFile';

const debug = debugLogger('tarvo:core:hooks:useDFU');

async function installPackage(url: string | undefined, deviceAddress: string, deviceName?: string) {
  // No address and a failed download both leave `file` without a value, and so end in the same
  // error. The cause goes to the debug log alone.
  const file =
    url &&
    (await downloadTempFile(url, { appendExt: 'zip' }).catch((error) => void debug('Download:', error)));
  if (!file) throw new DFUError('DownloadFailed');

  try {
    const filePath = isIOS() ? `file://${file.path}` : file.path;
    const result = await whileUpdating({ id: deviceAddress }, () =>
      firmwareUpdate.start({ deviceAddress, deviceName, filePath }),
    );
    // An updater that resolves with nothing counts as failed. The file is discarded on this path
    // too.
    if (!result) throw new DFUError('UnknownError');
  } finally {
    discardFile(file);
  }
}

/** `startDFU` downloads the package, installs it and deletes it. `toDFUError` sorts what it rejects with. */
export function useDFU(packageUrl?: string) {
  const [percentage, setPercentage] = useState(0);

  // An event without a percentage keeps the last one, while a 0 is taken as it is.
  useEffect(() => firmwareUpdate.onProgress(({ percent }) => setPercentage((last) => percent ?? last)), []);
  useEffect(() => firmwareUpdate.onStateChange(({ state }) => debug('State:', state)), []);

  const startDFU = (deviceAddress: string, deviceName?: string) =>
    keepAwake(() => installPackage(packageUrl, deviceAddress, deviceName));

  return { startDFU, percentage };
}
