/*
 * Shows a countdown as a ring with the whole seconds in its middle. The end is fixed on the first
 * render and each tick works out the time left from the clock, so late ticks don't add up to a
 * drift. The parent holds the displayed seconds and gets them through updateTime; the ring uses
 * the exact fraction kept here.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleProgress } from '../../components/CircleProgress';

const TICK_MS = 100;

interface CircularTimerProps {
  totalDuration: number;
  /** The seconds left. The ring runs on from the value that it is first drawn with. */
  currentTime: number;
  size?: number;
  strokeWidth?: number;
  updateTime(secondsLeft: number): void;
  onComplete?(): void;
}

export function CircularTimer({
  totalDuration,
  currentTime,
  size = 80,
  strokeWidth = 4,
  updateTime,
  onComplete,
}: CircularTimerProps) {
  const [endsAt] = useState(() => Date.now() + currentTime * 1000);
  const [exactTime, setExactTime] = useState(currentTime);

  // With 0.1 seconds left the parent is told 1, so 0 shows just at the end. An effect event calls
  // the latest callbacks without restarting the interval.
  const report = useEffectEvent((secondsLeft: number) => {
    setExactTime(secondsLeft);
    updateTime(Math.ceil(secondsLeft));
    if (secondsLeft === 0) onComplete?.();
  });

  useEffect(() => {
    const timer = setInterval(() => {
      const secondsLeft = Math.max(0, (endsAt - Date.now()) / 1000);
      // Stops before reporting, so this interval can't call onComplete twice.
      if (secondsLeft === 0) clearInterval(timer);
      report(secondsLeft);
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [endsAt]);

  return (
    <View role="timer">
      <CircleProgress
        size={size}
        width={strokeWidth}
        color={COLORS.luggoProGray}
        progressColor={COLORS.softBlack}
        percentage={(100 * exactTime) / totalDuration}
      />
      <View style={styles.middle}>
        <Typography variant="header9">{`${currentTime}s`}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
