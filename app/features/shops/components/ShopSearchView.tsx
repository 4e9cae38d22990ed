/*
 * Draws a pill that resembles the search field but is a button: it shows the field's placeholder
 * and passes a press on, so no keyboard opens and no query changes here.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet } from 'react-native';

/**
 * Without onPress a press does nothing. The handler is called with no arguments, so the press
 * event stays here.
 */
export function ShopSearchView({ onPress }: { onPress?(): void }) {
  const { t } = useSprintfTranslation();
  return (
    <Pressable
      role="button"
      onPress={() => onPress?.()}
      style={styles.pill}
      testID={TEST_IDS.shopDinePage.landingPage.SEARCH_INPUT_BUTTON}
    >
      <Typography variant="button4" numberOfLines={1}>
        {t('shop_and_dine_search_placeholder')}
      </Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flex: 1,
    height: 46,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c10,
    borderRadius: 50,
    backgroundColor: COLORS.white,
  },
});
