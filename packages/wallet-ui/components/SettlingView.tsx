import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The longest pause within a double press. */
const SETTLING_MS = 300;

/** Swallows touches at first: the second half of a double press was meant for what stood here before. */
export function SettlingView({ style, ...props }: ViewProps) {
  const [isSettled, setIsSettled] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), SETTLING_MS);
    return () => clearTimeout(timer);
  }, []);

  return <View {...props} style={[style, !isSettled && styles.settling]} />;
}

const styles = StyleSheet.create({ settling: { pointerEvents: 'box-only' } });
