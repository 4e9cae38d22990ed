import type { Role, ViewProps } from 'react-native';

/** What a browser's screen reader learns from the page, and a phone's only from the app. */
export interface ScreenReaderPort {
  /** Speaks a text after what is being read. A browser does so by itself with alerts and live regions. */
  announce(text: string): void;
  /** The nearest role that the phone knows. */
  knownRole(role?: Role): Role | undefined;
  /** What makes the reader pass over a page that is covered. A browser would still move the focus there. */
  coveredPage(isCovered: boolean): ViewProps;
}
