export interface FirmwareUpdateRequest {
  deviceAddress: string;
  deviceName?: string;
  /** Of a zip package; on iOS with "file://" in front. */
  filePath: string;
}

/** Device firmware update over Bluetooth LE. The facility checks the package's signature. */
export interface FirmwareUpdatePort {
  /** Resolves when the device runs the new firmware. Rejects with an error that has a raw `code`. */
  start(request: FirmwareUpdateRequest): Promise<{ deviceAddress: string } | undefined>;
  onProgress(listener: (event: { percent?: number }) => void): () => void;
  onStateChange(listener: (event: { state: string }) => void): () => void;
}
