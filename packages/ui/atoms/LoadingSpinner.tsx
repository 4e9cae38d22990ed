/*
 * Draws the activity indicator in the primary colour and gives it the loading role from the shared
 * hook.
 */
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet } from 'react-native';
import { useLoadingRole } from '../hooks/useLoadingRole';
import { COLORS } from '../tokens/colors';

type LoadingSpinnerProps = Pick<ActivityIndicatorProps, 'size' | 'color' | 'style' | 'testID'>;

/** The system's spinner, in the middle of the room that it is given. */
export function LoadingSpinner({
  size = 'large',
  color = COLORS.primaryColor,
  style,
  testID,
}: LoadingSpinnerProps) {
  // A colour passed as undefined also becomes the default, which PillButton relies on for most of
  // its variants.
  return (
    <ActivityIndicator
      {...useLoadingRole()}
      size={size}
      color={color}
      style={[styles.spinner, style]}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ spinner: { flexGrow: 1, alignSelf: 'center' } });
