/*
 * Defines the props that the native picker and its browser counterpart share.
 */
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WheelPickerProps {
  /**
   * Each `value` also serves as React key, so it must be unique.
   */
  options: readonly { label: string; value: string }[];
  selectedValue?: string;
  /** The wheel has settled on another entry. */
  onSelect(index: number): void;
  'aria-label': string;
  style?: StyleProp<ViewStyle>;
}

export type WheelPickerComponent = ComponentType<WheelPickerProps>;
