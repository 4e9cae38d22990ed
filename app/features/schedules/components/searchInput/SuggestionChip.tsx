/*
 * Shows one chosen suggestion as a small label with a cross that removes it. The label is
 * shortened by `getTagLabel` from the current language and the airline and airport names, while
 * the removal itself is left to the owner of the chips.
 */
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { getTagLabel } from './searchInputTexts';

export function SuggestionChip({ chip, onRemove }: { chip: FlightSuggestion; onRemove(): void }) {
  const { t, i18n } = useSprintfTranslation();
  const names = useFlightMetaUtil();
  return (
    <View style={styles.chip}>
      <Typography variant="small2" style={styles.label}>
        {getTagLabel(chip, i18n.resolvedLanguage, names)}
      </Typography>
      <IconButton
        source="icCrossBlack/icCrossBlack"
        size={10}
        tintColor={COLORS.darkBlue}
        hitSlop={0}
        aria-label={t('transport_search_remove', chip.display)}
        onPress={onRemove}
        style={styles.cross}
      />
    </View>
  );
}

/**
 * The chip has no padding on its right. The cross brings its own there, so that end of the chip
 * belongs to the button.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: SPACINGS.c06,
    paddingLeft: SPACINGS.c08,
    borderRadius: 4,
    backgroundColor: COLORS.lightGray,
  },
  label: { color: COLORS.darkBlue },
  // Padding and not a hit slop, which a mouse would miss.
  cross: { padding: SPACINGS.c08, paddingLeft: SPACINGS.c04 },
});
