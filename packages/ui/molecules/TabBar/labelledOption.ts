/** A tab or a segment. */
export interface LabelledOption {
  /** A translation key. A text that is no key shows as it is. */
  label: string;
  value: string;
  testID?: string;
}
