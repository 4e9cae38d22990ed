import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { readCode } from '@tarvo/core/text/codes';
import { range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

/** More of them, so far apart, would leave no room for their characters on a small phone. */
const MOST_WIDE_CELLS = 6;

interface CodeInputProps {
  /** The number of cells. */
  length?: number;
  /** Given the text typed so far. */
  onChange: (code: string) => void;
  testID?: string;
}

/** A code in separate cells. One unseen input lies over them, so that pasting and deleting work as usual. */
export function CodeInput({ length = 4, onChange, testID }: CodeInputProps) {
  const { t } = useSprintfTranslation();
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const currentCell = isFocused ? Math.min(code.length, length - 1) : undefined;

  function change(text: string) {
    const typed = readCode(text).slice(0, length);
    setCode(typed);
    onChange(typed);
  }

  return (
    <View style={styles.field}>
      <View aria-hidden style={[styles.cells, length > MOST_WIDE_CELLS && styles.manyCells]}>
        {range(length).map((position) => (
          <View key={position} style={[styles.cell, position === currentCell && styles.currentCell]}>
            <Typography variant="header3DarkBlue">{code[position]}</Typography>
          </View>
        ))}
      </View>
      <TextInput
        aria-label={t('control_verification_code')}
        testID={testID}
        value={code}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        caretHidden
        selectionColor={COLORS.transparent}
        style={styles.input}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'center', maxWidth: '100%' },
  cells: { flexDirection: 'row', gap: SPACINGS.c20 },
  manyCells: { gap: SPACINGS.c05 },
  cell: {
    width: 48,
    height: 56,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: COLORS.darkGray,
    backgroundColor: COLORS.white,
  },
  currentCell: { borderWidth: 2, borderColor: COLORS.primaryColor },
  // iOS passes touches through a view that is wholly transparent.
  input: { ...StyleSheet.absoluteFill, width: '100%', opacity: 0.02, color: COLORS.transparent },
});
