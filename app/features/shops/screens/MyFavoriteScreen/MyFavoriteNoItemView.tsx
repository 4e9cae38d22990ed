/*
 * Shows a centred picture, a message and one button in place of a list that has nothing in it. It
 * keeps no state, and the picture, the texts and the action are all chosen by the caller.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { KivButton } from '@tarvo/ui/atoms/KivButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface MyFavoriteNoItemViewProps {
  source: ImageKey;
  noItemText: string;
  exploreText: string;
  /**
   * May be left out: the button is still drawn, and a tap then does nothing.
   */
  exploreAction?(): void;
  style?: StyleProp<ViewStyle>;
  /**
   * Goes on the button, not on the outer view.
   */
  testID?: string;
}

export function MyFavoriteNoItemView({
  source,
  noItemText,
  exploreText,
  exploreAction,
  style,
  testID,
}: MyFavoriteNoItemViewProps) {
  return (
    <View style={[styles.column, style]}>
      <Picture name={source} size={100} />
      <Typography variant="button2" style={styles.message}>
        {noItemText}
      </Typography>
      <KivButton
        buttonLabel={exploreText}
        bgColor={COLORS.darkBlue}
        borderColor={COLORS.darkBlue}
        textColor={COLORS.white}
        onPress={() => exploreAction?.()}
        style={styles.button}
        testID={testID}
      />
    </View>
  );
}

/**
 * The column's bottom padding of 100 shrinks the area used for centring, so the content sits 50
 * above the true middle.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 100 },
  message: { margin: SPACINGS.c20, textAlign: 'center' },
  button: { alignSelf: 'stretch', height: 40, marginHorizontal: SPACINGS.c24, borderRadius: 20 },
});
