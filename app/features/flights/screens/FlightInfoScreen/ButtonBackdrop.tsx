import { COLORS } from '@tarvo/ui/tokens/colors';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

export const FADE_HEIGHT = 16;

/** The colour in which the page's ground ends, from clear to solid. */
const FADE = [`${COLORS.primaryColor}00`, COLORS.primaryColor] as const;

/** Fades the cards out above the floating buttons, so that no scraps of text show between them. */
export function ButtonBackdrop({ height }: { height: number }) {
  return (
    <LinearGradient
      colors={FADE}
      locations={[0, FADE_HEIGHT / height]}
      style={[styles.backdrop, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
