/*
 * Folds the many raw failures of a firmware update into a few kinds, each with a translated
 * message. `toDFUError` reads the `code` of whatever was caught, looks up its kind and wraps that
 * in a `DFUError`, whose `type` is in turn a key of the translation table.
 */
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { RawDFUErrorType } from '@tarvo/platform/firmwareUpdate/errorCodes';
import { lookUp } from '../../../analytics/lookUp';

export const DFU_ERROR_TRANSLATION_MAPPING = {
  InvalidFirmware: 'luggo_pro_software_update_error_invalid_firmware',
  ConnectionError: 'luggo_pro_software_update_error_connection_error',
  DeviceDisconnected: 'luggo_pro_software_update_error_device_disconnected',
  BluetoothDisabled: 'luggo_pro_software_update_error_bluetooth_disabled',
  CommunicationError: 'luggo_pro_software_update_error_communication_error',
  InvalidState: 'luggo_pro_software_update_error_device_in_invalid_state',
  DownloadFailed: 'luggo_pro_software_update_error_download_failed',
  UnknownError: 'luggo_pro_software_update_error_unknown',
} satisfies Record<string, TranslationKey>;

/**
 * Taken from the table's keys, so a kind cannot exist without a message.
 */
type DFUErrorType = keyof typeof DFU_ERROR_TRANSLATION_MAPPING;

/**
 * Raw codes may be left out and then end as 'UnknownError'. None of those listed leads to
 * 'DownloadFailed', so that kind has to be raised as a `DFUError` directly.
 */
const DFU_ERROR_TYPE_MAPPING: Partial<Record<RawDFUErrorType, DFUErrorType>> = {
  DFUErrorFileInvalid: 'InvalidFirmware',
  DFUErrorFileNotSpecified: 'InvalidFirmware',
  DFUErrorFailedToConnect: 'ConnectionError',
  DFUErrorBytesLost: 'ConnectionError',
  DFUErrorDeviceDisconnected: 'DeviceDisconnected',
  DFUErrorBluetoothDisabled: 'BluetoothDisabled',
  DFUErrorServiceDiscoveryFailed: 'CommunicationError',
  DFUErrorReadingVersionFailed: 'CommunicationError',
  DFUErrorWritingCharacteristicFailed: 'CommunicationError',
  DFUErrorReceivingNotificationFailed: 'CommunicationError',
  DFUErrorUnsupportedResponse: 'CommunicationError',
  DFUErrorEnablingControlPointFailed: 'CommunicationError',
  DFUErrorRemoteLegacyDFUInvalidState: 'InvalidState',
  UnknownError: 'UnknownError',
};

export class DFUError extends Error {
  override readonly name = 'DFUError';

  constructor(readonly type: DFUErrorType) {
    // The kind doubles as the message, so the error prints as, for example, "DFUError:
    // ConnectionError".
    super(type);
  }
}

export function toDFUError(error: unknown) {
  // An error already sorted keeps its kind; going on, it would lose it for want of a `code`.
  if (error instanceof DFUError) return error;
  // Anything can be thrown, null and plain text included, and `in` would itself throw on those, so
  // the value is narrowed first.
  const code =
    typeof error === 'object' && error !== null && 'code' in error ? String(error.code) : undefined;
  return new DFUError(lookUp(DFU_ERROR_TYPE_MAPPING, code) ?? 'UnknownError');
}
