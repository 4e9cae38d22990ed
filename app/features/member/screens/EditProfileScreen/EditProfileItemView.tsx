/*
 * Draws the two building blocks of the profile list: a row of title, detail and right-hand
 * element, and a section heading. Both take the thin line below them from one shared style, and
 * neither holds state.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface EditProfileItemViewProps {
  title: string;
  detail: string;
  rightElement?: ReactNode;
}

/**
 * An empty detail leaves the row with its title alone. The double negation turns '' into false,
 * since React Native doesn't accept a bare string inside a View.
 */
export function EditProfileItemView({ title, detail, rightElement }: EditProfileItemViewProps) {
  return (
    <View style={[styles.underlined, styles.row]}>
      <View style={styles.texts}>
        <Typography variant="header9">{title}</Typography>
        {!!detail && <Typography variant="body6">{detail}</Typography>}
      </View>
      {rightElement}
    </View>
  );
}

/**
 * The first section gets no margin above it, as there is no earlier section to part it from.
 */
export function EditProfileSectionHeader({ title, isFirst }: { title: string; isFirst: boolean }) {
  return (
    <View style={[styles.underlined, styles.header, !isFirst && styles.belowSection]}>
      <Typography role="heading" variant="header3">
        {title}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  underlined: { borderBottomWidth: 0.5, borderColor: COLORS.black25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, paddingVertical: SPACINGS.c15 },
  texts: { flex: 1, gap: SPACINGS.c05 },
  header: { paddingBottom: SPACINGS.c20 },
  belowSection: { marginTop: SPACINGS.c40 },
});
