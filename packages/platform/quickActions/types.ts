export type QuickActionIcon = 'icBoardingPassScan' | 'icQuickActionMap' | 'icQuickActionFlight';

export interface ShortcutItem {
  type: string;
  title: string;
  icon: QuickActionIcon;
  userInfo: { url: string };
}

/** Its type may stem from an earlier version of the app. */
export type ChosenShortcut = Pick<ShortcutItem, 'type'>;

/** The shortcuts on the app's icon. */
export interface QuickActionsPort {
  /** Replaces all of them. */
  setShortcutItems(items: ShortcutItem[]): Promise<void>;
  /** The shortcut that launched the app. It is handed out only once. */
  popInitialAction(): Promise<ChosenShortcut | undefined>;
  /** For shortcuts chosen while the app runs. */
  subscribe(listener: (shortcut: ChosenShortcut) => void): () => void;
}
