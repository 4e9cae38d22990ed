/*
 * Draws one menu section: a heading and, under a line, its rows with icon and title. It knows
 * nothing of where the rows come from; the section object carries the texts, icons and press
 * actions, and the caller adds a style for the box around the rows.
 */
import type { ImageSource } from '@tarvo/platform/image/types';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface MenuRow {
  iconSrc: ImageSource;
  title: string;
  testID?: string;
  /**
   * A row without this is drawn the same but can't be pressed and isn't announced as a button.
   */
  onPress?(): void;
}

export interface MenuSection {
  sectionTitle: string;
  sections: MenuRow[];
}

export function OptionsSection({ section, style }: { section: MenuSection; style?: StyleProp<ViewStyle> }) {
  return (
    <View>
      <Typography role="heading" variant="header3" style={styles.heading}>
        {section.sectionTitle}
      </Typography>
      <View style={[styles.rows, style]}>
        {section.sections.map(({ iconSrc, title, testID, onPress }, index) => (
          <Pressable
            key={index}
            role={onPress && 'button'}
            disabled={!onPress}
            testID={testID}
            style={styles.row}
            onPress={onPress}
          >
            <ImageWithFallback source={iconSrc} size={40} resizeMode="contain" isShowFallback={false} />
            <Typography variant="button2" style={styles.title}>
              {title}
            </Typography>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The line colour is set here on the box, so a caller's style that adds only a bottom border
 * width, as MoreScreen's does, gets the same colour.
 */
const styles = StyleSheet.create({
  heading: { fontSize: 18, marginVertical: SPACINGS.c16 },
  rows: { borderTopWidth: 1, borderColor: COLORS.separatorGray },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginStart: SPACINGS.c10, marginVertical: SPACINGS.c16 },
});
