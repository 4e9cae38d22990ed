import { readCode } from '@tarvo/core/text/codes';
import { escapeRegExp } from 'es-toolkit';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { Typography } from './Typography';

interface HighlightTextProps {
  text?: string | null;
  highlight?: string;
  style?: StyleProp<TextStyle>;
}

/** One line in which everything but the searched words is dimmed. */
export function HighlightText({ text, highlight = '', style }: HighlightTextProps) {
  if (!text) return null;
  // What was found for "ZQ 051" is shown as "ZQ051".
  const searched = [...readCode(highlight)].map(escapeRegExp).join('\\s*');
  // Splitting at a captured match leaves the matches at the odd positions.
  const pieces = searched ? text.split(new RegExp(`(${searched})`, 'i')) : [text];

  return (
    <Typography variant="button5" numberOfLines={1} style={style}>
      {pieces.map((piece, position) => (
        <Text key={position} style={position % 2 === 0 && styles.dimmed}>
          {piece}
        </Text>
      ))}
    </Typography>
  );
}

const styles = StyleSheet.create({ dimmed: { color: COLORS.black70 } });
