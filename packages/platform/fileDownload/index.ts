/*
 * Downloads a URL into a file of the app's cache and hands back its path, the HTTP status and a
 * way to delete it.
 */
import { File, Paths } from 'expo-file-system';
import type { FileDownloadPort } from './types';

export const fileDownload: FileDownloadPort = {
  async toTemporaryFile(url, extension, request) {
    const response = await fetch(url, request);
    const file = new File(Paths.cache, `download-${Date.now()}.${extension}`);
    file.write(new Uint8Array(await response.arrayBuffer()));
    // Turns the file's URI into a plain path, with escapes such as "%20" decoded.
    return {
      path: decodeURI(file.uri.replace('file://', '')),
      status: response.status,
      flush: async () => file.delete(),
    };
  },
};
