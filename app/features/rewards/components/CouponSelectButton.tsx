/*
 * Shows how many pieces of a coupon are picked and reports changes without storing them: the count
 * comes in as a prop and goes out as +1 or -1. With no pieces picked it is a plain labelled button
 * that calls onPress. From the first piece on it is a minus, count and plus stepper that calls
 * onValueAdd, so the owner has to feed the new value back for the display to move.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';

interface CouponSelectButtonProps {
  label: string;
  /**
   * Upper limit for the stepper alone; the plain button does not look at it.
   */
  totalNumber: number;
  /** The pieces picked so far. */
  value?: number;
  /**
   * When false, the plain button stays whatever the value is, and a further press reports +1
   * through onPress again.
   */
  canSelectMultiple?: boolean;
  /** Both are given the change in pieces. */
  onPress(change: number): void;
  /**
   * Without this handler the stepper still shows, but its presses do nothing.
   */
  onValueAdd?(change: number): void;
  testID?: string;
}

/** A button until the first piece is picked, then a stepper. */
export function CouponSelectButton({
  label,
  totalNumber,
  value = 0,
  canSelectMultiple = true,
  onPress,
  onValueAdd,
  testID,
}: CouponSelectButtonProps) {
  const { t } = useSprintfTranslation();
  if (value === 0 || !canSelectMultiple) {
    return (
      <Touchable onPress={() => onPress(1)} hitSlop={SPACINGS.c06} style={styles.pill} testID={testID}>
        <Typography variant="button1">{label}</Typography>
      </Touchable>
    );
  }

  // With totalNumber 3, a value of 2 leaves plus enabled and 3 disables and fades it. Minus has no
  // such limit: at 1 it reports -1, and a value of 0 brings the button back.
  const isFull = value >= totalNumber;
  return (
    <View style={[styles.pill, styles.stepper]} testID={testID}>
      <Touchable
        aria-label={t('coupon_one_fewer_label')}
        hitSlop={SPACINGS.c06}
        onPress={() => onValueAdd?.(-1)}
        style={styles.step}
      >
        <Minus size={18} color={COLORS.darkBlue} />
      </Touchable>
      <Typography variant="button1" aria-live="polite">
        {value}
      </Typography>
      <Touchable
        aria-label={t('coupon_one_more_label')}
        hitSlop={SPACINGS.c06}
        disabled={isFull}
        onPress={() => onValueAdd?.(1)}
        style={styles.step}
      >
        <Plus size={18} color={isFull ? COLORS.darkBlue40 : COLORS.darkBlue} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: 104,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: COLORS.white,
  },
  stepper: { justifyContent: 'space-between', backgroundColor: COLORS.yellow },
  step: { padding: SPACINGS.c08 },
});
