import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../tokens/colors';

/** The library's own background announces itself as a slider, in English. */
export function SheetBackground({ style }: BottomSheetBackgroundProps) {
  return <View style={[styles.background, style]} />;
}

const styles = StyleSheet.create({
  background: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.darkBlue,
    pointerEvents: 'none',
  },
});
