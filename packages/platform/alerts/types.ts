export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlert {
  title: string;
  message?: string;
  /** The system's "OK" when there are none. */
  buttons?: AlertButton[];
  /** Android only: a press beside the alert, or the back key, closes it and calls `onDismiss`. */
  cancelable?: boolean;
  onDismiss?: () => void;
  /** Asked when its turn has come. False drops it unseen, without any answer. */
  isStillWanted?(): boolean;
}

export interface AlertsPort {
  /** It waits its turn behind any other, and for the app to be in front. */
  show(alert: SystemAlert): void;
  /** Android's long toast. iOS has none. */
  toast(message: string): void;
}
