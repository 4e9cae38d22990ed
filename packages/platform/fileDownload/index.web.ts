/*
 * Downloads into a map in memory, from which the simulated firmware update reads its package by
 * path.
 */
import { simulateCall } from '../simulator/deviceLog';
import { onSimulatorReset } from '../simulator/simulatedValue';
import type { FileDownloadPort } from './types';

/** The temporary cache, by path. */
export const simulatedFiles = new Map<string, Uint8Array>();
onSimulatorReset(() => simulatedFiles.clear());

/**
 * Not set back when the simulator resets, so a path is not used twice and a late flush cannot
 * delete a newer file.
 */
let fileCount = 0;

export const fileDownload: FileDownloadPort = {
  async toTemporaryFile(url, extension, request) {
    simulateCall('fileDownload.toTemporaryFile', url);
    const response = await fetch(url, request);
    fileCount += 1;
    const path = `/cache/download-${fileCount}.${extension}`;
    simulatedFiles.set(path, new Uint8Array(await response.arrayBuffer()));
    return { path, status: response.status, flush: async () => void simulatedFiles.delete(path) };
  },
};
