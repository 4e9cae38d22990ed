export interface DownloadedFile {
  /** Without a scheme. */
  path: string;
  /** The HTTP status. Whatever it is, the body is in the file. */
  status: number;
  /** Deletes the file. */
  flush(): Promise<void>;
}

export interface FileDownloadPort {
  /** A plain GET into a new file of the temporary cache. Rejects when the transfer fails. */
  toTemporaryFile(url: string, extension: string, headers?: Record<string, string>): Promise<DownloadedFile>;
}
