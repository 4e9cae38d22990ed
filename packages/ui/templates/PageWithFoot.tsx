import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FloatingButtonOptions } from '../hooks/useCTAButtonStyle';
import { usePageContainerFloatingButtonLayout } from '../hooks/usePageContainerFloatingButtonLayout';
import { COLORS } from '../tokens/colors';

const FADE_HEIGHT = 12;

interface PageWithFootProps extends FloatingButtonOptions {
  /** The buttons. While they draw nothing, there is no fade either. */
  foot: ReactNode;
  footStyle?: StyleProp<ViewStyle>;
  /** The colour in which the page's ground ends. */
  ground?: 'white' | 'primaryColor';
  /** Draws the page, which ends in the given room. */
  children(room: { paddingBottom: number }): ReactNode;
}

/** A page that fades out behind the buttons floating over its end, and scrolls out from under them. */
export function PageWithFoot({ foot, footStyle, ground = 'white', children, ...options }: PageWithFootProps) {
  const [room, place, box, onLayout] = usePageContainerFloatingButtonLayout(options);
  const height = box?.height ? place.bottom + box.height + FADE_HEIGHT : 0;

  return (
    <>
      {children(room)}
      {height > 0 && (
        <LinearGradient
          colors={[`${COLORS[ground]}00`, COLORS[ground]]}
          locations={[0, FADE_HEIGHT / height]}
          style={[styles.fade, { height }]}
        />
      )}
      <View style={[place, styles.foot, footStyle]} onLayout={onLayout}>
        {foot}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  foot: { pointerEvents: 'box-none' },
});
