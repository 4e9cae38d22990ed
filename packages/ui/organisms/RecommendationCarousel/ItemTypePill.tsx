import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { StyleSheet } from 'react-native';
import { PillButton } from '../../atoms/PillButton';

const LABELS = new Map<string | undefined, TranslationKey>([
  ['shops', 'recommendation_carousel_shop_and_dine_item_view_details_button'],
  ['eShops', 'recommendation_carousel_e_shops_item_view_details_button'],
  ['virtualServices', 'recommendation_carousel_virtual_services_item_view_details_button'],
  ['facilities', 'recommendation_carousel_facilities_item_view_details_button'],
  ['artCulture', 'recommendation_carousel_art_and_culture_item_view_details_button'],
]);

/** Names the kind of a recommendation. A card of the content has no kind, and no pill. */
export function ItemTypePill({ type, onPress }: { type?: string; onPress(): void }) {
  const { t } = useSprintfTranslation();
  const label = LABELS.get(type);
  if (!label) return null;

  return (
    // The card is the button for screen readers and keyboards, and does the same.
    <PillButton
      role="none"
      accessible={false}
      tabIndex={-1}
      variant="primaryYellow"
      textVariant="small6"
      style={styles.pill}
      onPress={onPress}
    >
      {t(label)}
    </PillButton>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', marginTop: 'auto', paddingVertical: 6 },
});
