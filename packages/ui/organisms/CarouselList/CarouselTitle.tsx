/*
 * Draws the heading row of a carousel, with an arrow button at its end when there is more to see.
 * The title decides everything: without one there is no row, and so no button either, whatever
 * `hasMore` says.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { IconButton } from '../../atoms/IconButton';
import { Typography } from '../../atoms/Typography';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';

export interface CarouselTitleProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * This alone shows the button; without `moreButtonClick` a press on it does nothing.
   */
  hasMore?: boolean;
  moreButtonClick?(): void;
  arrowColor?: string;
}

export function CarouselTitle({
  title,
  titleStyle,
  hasMore = false,
  moreButtonClick,
  arrowColor = COLORS.darkBlue,
}: CarouselTitleProps) {
  // Called before the early return, since hooks must run in the same order on each render.
  const { t } = useSprintfTranslation();
  if (!title) return null;
  // The arrow has no text of its own, so its label for screen readers is built from the title.
  return (
    <View style={styles.row}>
      <Typography role="heading" variant="header3White" style={[styles.title, titleStyle]}>
        {title}
      </Typography>
      {hasMore && (
        <IconButton
          source="icForwards/icForwards"
          size={40}
          tintColor={arrowColor}
          aria-label={t('widget_see_more_label', title)}
          onPress={() => moreButtonClick?.()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: SPACINGS.c10,
  },
  title: { width: '85%', paddingStart: SPACINGS.c20, color: COLORS.black },
});
