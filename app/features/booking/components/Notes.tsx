/*
 * Shows a translated heading and, under it, one text element for each paragraph of the given text.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/** Paragraphs are parted by an empty line that is written out, backslashes and all. */
const PARAGRAPH_MARK = '\\n\\n';

/**
 * A text that ends in the mark splits into one piece too many, and the filter drops it: two
 * paragraphs, each followed by the mark, give three pieces and two are drawn.
 */
export function Notes({ text }: { text: string }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.notes}>
      <Typography role="heading" variant="header3">
        {t('valet_parking_date_selection_notes')}
      </Typography>
      {text
        .split(PARAGRAPH_MARK)
        .filter((paragraph) => paragraph.trim())
        .map((paragraph, position) => (
          <Typography key={position} variant="button4">
            {paragraph}
          </Typography>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ notes: { gap: SPACINGS.c12 } });
