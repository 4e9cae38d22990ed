/*
 * Stacks a small label over a value and hands that value, with the previous one if there is one,
 * to ChangeableText.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '../atoms/Typography';
import { SPACINGS } from '../tokens/spacings';
import { ChangeableText } from './ChangeableText';

interface TimeDisplayProps {
  label: string;
  value: string;
  previousValue?: string;
  /**
   * Leaves the text size alone and only adds a margin at the end side, which is the left one in a
   * right-to-left layout.
   */
  isMini?: boolean;
}

export function TimeDisplay({ label, value, previousValue, isMini }: TimeDisplayProps) {
  return (
    <View style={isMini && styles.mini}>
      <Typography variant="small1DarkBlue">{label}</Typography>
      <ChangeableText value={value} previousValue={previousValue} />
    </View>
  );
}

const styles = StyleSheet.create({ mini: { marginEnd: SPACINGS.c10 } });
