/*
 * Holds the platform's hairline width to a minimum of 0.6, so 0.5 becomes 0.6.
 */
import { StyleSheet } from 'react-native';

export const SAFE_HAIRLINE_WIDTH = Math.max(StyleSheet.hairlineWidth, 0.6);
