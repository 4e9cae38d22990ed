/*
 * Shows the time left beside a button that leads on to the next step. The seconds come from
 * `useCountdown`, which is given the length, the background setting and the `onFinish` of the
 * caller. The bar never starts the clock itself: the owner does so through the ref, and stops it
 * the same way.
 */
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCountdown } from '../hooks/useCountdown';

/**
 * How long a driver has to enter the details for a held space, of the car park or the valet. The backend gives no length:
 * it has to hold the space for longer, since the payment follows.
 */
export const HOLD_SECONDS = 900;

/**
 * What the owner of the bar gets through its ref.
 */
export interface CountdownHandle {
  start(): void;
  stop(): void;
}

interface CountdownProceedBarProps {
  ref?: Ref<CountdownHandle>;
  title: string;
  initialSeconds: number;
  enableBackgroundTimer?: boolean;
  onFinish(): void;
  proceedButtonText: string;
  isProceedButtonDisabled?: boolean;
  onProceedButtonPress(): void;
  testID?: string;
}

/**
 * Minutes and seconds with two digits each: 900 gives `15:00` and 65 gives `01:05`. Hours are not
 * split off, so 3600 gives `60:00`.
 */
const clockText = (seconds: number) =>
  [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');

export function CountdownProceedBar({
  ref,
  title,
  initialSeconds,
  enableBackgroundTimer = false,
  onFinish,
  proceedButtonText,
  isProceedButtonDisabled,
  onProceedButtonPress,
  testID,
}: CountdownProceedBarProps) {
  const { secondsLeft, start, stop } = useCountdown(initialSeconds, enableBackgroundTimer, onFinish);
  // Has no dependency list, so the handle is renewed with each render and calls the current
  // `start` and `stop`.
  useImperativeHandle(ref, () => ({ start, stop }));

  // The clearance hook is called inside the JSX, so no early return may be put above this one:
  // hooks have to run in every render.
  return (
    <View style={[styles.bar, { paddingBottom: useFloatingButtonClearance() + SPACINGS.c12 }]}>
      <View style={styles.time}>
        <Typography variant="small2">{title}</Typography>
        <Typography role="timer" variant="header3White" style={styles.digits}>
          {clockText(secondsLeft)}
        </Typography>
      </View>
      <PillButton
        variant="primaryYellow"
        isCompact={false}
        disabled={isProceedButtonDisabled}
        onPress={onProceedButtonPress}
        style={styles.button}
        testID={testID}
      >
        {proceedButtonText}
      </PillButton>
    </View>
  );
}

/**
 * Digits of equal width keep the time from shifting sideways as it counts down.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c16,
    paddingTop: SPACINGS.c12,
    paddingHorizontal: SPACINGS.c20,
    backgroundColor: COLORS.darkBlue,
  },
  time: { flex: 1 },
  digits: { fontVariant: ['tabular-nums'] },
  button: { flex: 1 },
});
