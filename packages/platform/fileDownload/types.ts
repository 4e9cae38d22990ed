export interface DownloadedFile {
  /** Without a scheme. */
  path: string;
  /** The HTTP status. Whatever it is, the body is in the file. */
  status: number;
  /** Deletes the file. */
  flush(): Promise<void>;
}

interface DownloadRequest {
  headers?: Record<string, string>;
  signal: AbortSignal;
}

export interface FileDownloadPort {
  /** A plain GET into a new file of the temporary cache. Rejects when the transfer fails or is aborted. */
  toTemporaryFile(url: string, extension: string, request: DownloadRequest): Promise<DownloadedFile>;
}
