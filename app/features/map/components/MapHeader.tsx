/*
 * Draws a dark blue header bar with a given element at the left, a translated title that is
 * announced as a heading, and an optional element at the right.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

export function MapHeader({ left, right }: { left: ReactElement; right?: ReactElement }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.bar}>
      <View style={styles.slot}>{left}</View>
      <Typography role="heading" variant="header7" style={styles.title}>
        {t('map_header_title')}
      </Typography>
      {right}
    </View>
  );
}

/**
 * The left slot has a fixed width, so the title starts at the same place whatever the element in
 * it. The title takes the remaining room, which pushes the right element to the edge.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingRight: SPACINGS.c12,
    backgroundColor: COLORS.darkBlue,
  },
  slot: { width: 48, alignItems: 'center' },
  title: { flex: 1, marginLeft: SPACINGS.c16, fontSize: 20, fontWeight: '500' },
});
