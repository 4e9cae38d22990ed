/*
 * Draws the gradient behind a schedule's contents and fills the space its parent gives it. A plain
 * dark blue lies under the gradient.
 */
import { COLORS } from '@tarvo/ui/tokens/colors';
import { fixStyles } from '@tarvo/ui/tokens/fixStyles';
import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The dark ground of every schedule. */
export function TransportTrackingBackground({
  children,
  ...props
}: Pick<ViewProps, 'children' | 'onLayout' | 'testID'>) {
  // `onLayout` and `testID` go to the outer view, so a caller measures the whole ground and not
  // the contents.
  return (
    <View {...props} style={[styles.ground, fixStyles.unexpectedHeaderWhiteLineFix]}>
      <LinearGradient colors={GRADIENTS.defaultBackgroundGradient} style={styles.fill}>
        {children}
      </LinearGradient>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.darkBlue },
  fill: { flex: 1 },
});
