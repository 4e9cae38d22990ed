/*
 * Draws a full-width row that can be pressed: an optional picture, then a label, inside a shadowed
 * frame. The caller's `onPress` goes straight to the inner `Pressable`, and `disabled` both stops
 * the press and switches the row and label colours. No state is kept, so what is drawn follows
 * from the props alone.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ImageWithFallback } from '../atoms/ImageWithFallback';
import { ShadowView } from '../atoms/ShadowView';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { colors } from '../tokens/legacyColors';
import { SPACINGS } from '../tokens/spacings';

/**
 * A null, undefined or empty `icon` leaves the picture out, and the label then gets its own left
 * margin in place of the one around the picture.
 */
interface MorePageIconButtonProps {
  /** The address of a remote picture. */
  icon?: string | null;
  buttonLabel: string;
  onPress(): void;
  disabled?: boolean;
  testID?: string;
}

export function MorePageIconButton({
  icon,
  buttonLabel,
  onPress,
  disabled,
  testID,
}: MorePageIconButtonProps) {
  return (
    <ShadowView opacity={0.1} elevation={6} style={styles.frame}>
      <Pressable
        role="button"
        onPress={onPress}
        disabled={disabled}
        testID={testID}
        style={[styles.row, disabled && styles.disabledRow]}
      >
        {icon ? (
          <ImageWithFallback source={{ uri: icon }} size={40} isShowFallback={false} style={styles.icon} />
        ) : null}
        <Typography style={[styles.label, !icon && styles.loneLabel, disabled && styles.disabledLabel]}>
          {buttonLabel}
        </Typography>
      </Pressable>
    </ShadowView>
  );
}

/**
 * Shared by the frame and the pressable row, so that both stay equally wide and equally rounded;
 * changing the radius in one alone would make their corners differ.
 */
const ROW = { width: '100%', flexDirection: 'row', alignItems: 'center', borderRadius: 10 } as const;

const styles = StyleSheet.create({
  frame: { ...ROW, padding: SPACINGS.c01 },
  row: { ...ROW, backgroundColor: COLORS.white },
  disabledRow: { backgroundColor: colors.theme.disabledButtonBackground },
  icon: { margin: SPACINGS.c08 },
  label: {
    flexShrink: 1,
    paddingVertical: 14,
    marginRight: SPACINGS.c10,
    fontSize: 16,
    fontWeight: '700',
    color: COLORS.menuLabel,
  },
  loneLabel: { marginLeft: SPACINGS.c16 },
  disabledLabel: { color: COLORS.disabledMenuLabel },
});
