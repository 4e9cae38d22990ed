import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { COLORS } from '../tokens/colors';

export const FADE_HEIGHT = 16;

interface ButtonBackdropProps {
  /** The room that the page keeps free at its end. */
  height: number;
  /** The colour in which the page's ground ends. */
  ground?: 'white' | 'primaryColor';
}

/** Fades a page out behind its floating buttons, so that no scraps of text show around them. */
export function ButtonBackdrop({ height, ground = 'white' }: ButtonBackdropProps) {
  if (height <= FADE_HEIGHT) return null;

  return (
    <LinearGradient
      colors={[`${COLORS[ground]}00`, COLORS[ground]]}
      locations={[0, FADE_HEIGHT / height]}
      style={[styles.backdrop, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
});
