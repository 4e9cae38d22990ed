/*
 * Slants a text by skewing each grapheme in a `Text` of its own, laid out in a wrapping row.
 * Screen readers get the whole string as one label.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { splitGraphemes } from 'unicode-segmenter/grapheme';

interface CharacterItalicTextProps {
  children: string;
  skewAngle: number;
  textStyle?: StyleProp<TextStyle>;
}

export function CharacterItalicText({ children, skewAngle, textStyle }: CharacterItalicTextProps) {
  const style = [{ transform: [{ skewX: `${skewAngle}deg` }] }, textStyle];
  // `textAlign` cannot move separate boxes along the row, so centring is passed on to the row
  // itself.
  const isCentred = StyleSheet.flatten(textStyle)?.textAlign === 'center';
  return (
    <View accessible aria-label={children} style={[styles.row, isCentred && styles.centred]}>
      {Array.from(splitGraphemes(children), (character, index) => (
        <Text key={index} allowFontScaling={false} style={style}>
          {character}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  centred: { justifyContent: 'center' },
});
