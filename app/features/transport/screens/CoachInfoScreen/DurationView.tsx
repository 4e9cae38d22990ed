/*
 * Shows a number of minutes as bold, dark blue text, worded by durationText for the current
 * language. A missing number counts as 0, while a missing visibility is handed on as undefined.
 */
import { type DurationVisibility, durationText } from '@tarvo/core/dates/durationText';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';

export function DurationView({
  minutes = 0,
  visibility,
}: {
  minutes?: number;
  visibility?: DurationVisibility;
}) {
  const language = useLanguage();
  return (
    <Typography variant="body5" style={styles.text}>
      {durationText(minutes, language, visibility)}
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { color: COLORS.darkBlue, fontWeight: '700' } });
