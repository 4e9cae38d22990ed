/*
 * Draws a terminal's id in a small rounded box, coloured by terminal.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { Typography } from './Typography';

interface TerminalChipProps {
  terminalId: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function TerminalChip({ terminalId, style, textStyle }: TerminalChipProps) {
  // Only the exact id `T1` is blue. `T2`, but also `t1` or an empty id, comes out orange.
  const backgroundColor = terminalId === 'T1' ? COLORS.terminalLabelBlue : COLORS.terminalLabelOrange;
  // The caller's `style` is last in the list, so it can override the colour and the size.
  return (
    <View style={[styles.chip, { backgroundColor }, style]}>
      <Typography variant="flightTerminalText" style={textStyle}>
        {terminalId}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { alignItems: 'center', justifyContent: 'center', width: 22, height: 16, borderRadius: 4 },
});
