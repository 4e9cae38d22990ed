/*
 * Gives page sections a common frame: a heading row with the title and whatever stands beside it,
 * then the children below.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { SPACINGS } from '../../tokens/spacings';

interface BaseSectionProps extends PropsWithChildren {
  title?: string;
  /** Shows only beside a title. */
  subtitle?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function BaseSection({ title, subtitle, children, style }: BaseSectionProps) {
  // `Boolean` turns an empty title into `false`, which draws nothing, where a bare string may not
  // stand directly in a View.
  return (
    <View style={[styles.section, style]}>
      {Boolean(title) && (
        <View style={styles.heading}>
          <Typography role="heading" variant="header3" style={styles.title}>
            {title}
          </Typography>
          {subtitle}
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps and leaves the subtitle its room.
 */
const styles = StyleSheet.create({
  section: { gap: SPACINGS.c10 },
  heading: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: SPACINGS.c10 },
  title: { flexShrink: 1, lineHeight: 25 },
});
