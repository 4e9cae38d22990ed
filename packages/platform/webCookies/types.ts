export interface WebCookie {
  name: string;
  value: string;
  domain: string;
  path: string;
  secure: boolean;
}

/** What the in-app browser's web views remember. */
export interface WebCookiesPort {
  /** Resolves false when the cookie is refused. */
  set(url: string, cookie: WebCookie): Promise<boolean>;
  clearAll(): Promise<void>;
  /** What a private web view has left behind. Android keeps one jar, so there the other views lose theirs too. */
  clearPrivate(): Promise<void>;
  /** iOS only. */
  clearCache(): Promise<void>;
}
