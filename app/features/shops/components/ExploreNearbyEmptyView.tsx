/*
 * Draws a translated title and message, both centred, for a search nearby that found nothing. It
 * takes no props, so the caller decides when to show it.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export function ExploreNearbyEmptyView() {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.column}>
      <Typography variant="header9" style={styles.centred}>
        {t('shop_and_dine_nearby_location_no_results_found_title')}
      </Typography>
      <Typography variant="small3" style={styles.centred}>
        {t('shop_and_dine_nearby_location_no_results_found_message')}
      </Typography>
    </View>
  );
}

/**
 * Padding and margin at the bottom add up to 115 + 130 = 245 of empty space below the text.
 */
const styles = StyleSheet.create({
  column: {
    gap: SPACINGS.c10,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: 70,
    paddingBottom: 115,
    marginBottom: 130,
  },
  centred: { textAlign: 'center' },
});
