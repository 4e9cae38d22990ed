export interface LinkParams {
  /** A link of the app's scheme, or a web link that was opened directly. */
  '+non_branch_link'?: string;
  /** True for a link made with the deep-link service; the next three then say where it leads. */
  '+clicked_branch_link'?: boolean;
  '+url'?: string;
  $deeplink_path?: string;
  $canonical_url?: string;
}

export interface OpenedLink {
  error?: string | null;
  params?: LinkParams;
  uri?: string;
}

export interface LinkListener {
  /** `cachedInitialEvent` marks the link that launched the app. */
  onOpenStart(event: { uri: string; cachedInitialEvent?: boolean }): void;
  onOpenComplete(event: OpenedLink): void;
}

export interface LinksPort {
  subscribe(listener: LinkListener): () => void;
  /** Hands one of the app's own links to the subscribers. */
  open(url: string): void;
  logout(): void;
}
