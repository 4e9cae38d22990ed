/*
 * Draws one pressable row: a picture, a text and a chevron. It keeps no state and hands the press
 * straight to the caller's onPress. The text takes up the width left between the two fixed-size
 * images, which holds the chevron at the end of the row.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';

interface ContactUsItemProps {
  icon: ImageKey;
  text: string;
  onPress(): void;
}

export function ContactUsItem({ icon, text, onPress }: ContactUsItemProps) {
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <Picture name={icon} size={30} />
      <Typography variant="body4" style={styles.text}>
        {text}
      </Typography>
      <ChevronRight size={22} color={COLORS.darkBlue} />
    </Touchable>
  );
}

/**
 * The row has a hairline above and one below, so rows stacked without a gap would show two lines
 * between them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c10,
    paddingVertical: SPACINGS.c12,
    borderTopWidth: SAFE_HAIRLINE_WIDTH,
    borderBottomWidth: SAFE_HAIRLINE_WIDTH,
    borderColor: COLORS.separatorGray,
  },
  text: { flex: 1, fontSize: 14 },
});
