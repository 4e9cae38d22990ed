/*
 * A row with an icon, a text and an optional second icon, pressable as a whole. Press handling and
 * accessibility come from the Touchable props passed through.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import type { TouchableProps } from '@tarvo/ui/atoms/Touchable';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { StyleSheet } from 'react-native';

interface ItemLinkProps extends Omit<TouchableProps, 'children'> {
  text: string;
  textVariant?: TextVariant;
  leftIcon: ImageKey;
  leftIconColor?: string;
  rightIcon?: ImageKey;
}

export function ItemLink({
  text,
  textVariant = 'button5',
  leftIcon,
  leftIconColor,
  rightIcon,
  style,
  ...props
}: ItemLinkProps) {
  // The spread follows testID, so a caller can set its own. The style is taken out of the props
  // beforehand, as it would otherwise replace the row layout instead of adding to it.
  return (
    <Touchable
      style={[styles.row, style]}
      testID={TEST_IDS.LuggoTrackMyBaggagePage.LUGGO_CENTER_LANDING_SCREEN.TEXT}
      {...props}
    >
      <Picture name={leftIcon} size={30} tint={leftIconColor} />
      <Typography variant={textVariant} style={styles.text}>
        {text}
      </Typography>
      {rightIcon && <Picture name={rightIcon} size={30} />}
    </Touchable>
  );
}

/**
 * The text takes up the free width, which holds the right icon at the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, marginHorizontal: SPACINGS.c12 },
});
