/*
 * Draws a small "2/5" badge with an icon beside the numbers. It shows both numbers as given, so
 * counting from one is up to the caller.
 */
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/** Pins itself to the lower right corner of a picture. */
export function PageIndicator({ currentPage, totalPage }: { currentPage: number; totalPage: number }) {
  return (
    <View style={styles.counter}>
      <Typography variant="button3">{`${currentPage}/${totalPage}`}</Typography>
      <Picture name="icImageStack/ic_imageStack" size={12} tint={COLORS.white} />
    </View>
  );
}

/**
 * Being absolute, the badge adds nothing to the height of its parent. The radius of 8 at the lower
 * right repeats that of the picture in WhatsNewItem.
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c05,
    padding: SPACINGS.c05,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: COLORS.darkGray63,
  },
});
