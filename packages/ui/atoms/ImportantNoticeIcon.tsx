/*
 * Draws the notice picture on a round yellow badge, with a translated label for screen readers.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import { Picture } from './Picture';

const INSET = SPACINGS.c04;

export function ImportantNoticeIcon({ size = 20, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  const { t } = useSprintfTranslation();
  // The size is the badge's outer side. The padding takes INSET at both edges, so the picture gets
  // the rest and the two add up to size again.
  return (
    <View style={[styles.badge, style]}>
      <Picture
        name="icImportantNotice/icImportantNotice"
        size={size - 2 * INSET}
        label={t('inbox_important_notice_label')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { padding: INSET, borderRadius: 999, backgroundColor: COLORS.yellow },
});
