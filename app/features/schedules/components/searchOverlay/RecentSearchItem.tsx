/*
 * Draws one line of the recent searches: a wide touch area with the history icon and the query,
 * which repeats the search, and a separate cross that removes the entry. It keeps no state, so
 * both presses are left to the callbacks of the parent.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IMAGES } from '@tarvo/ui/assets/images';
import { KivImage } from '@tarvo/ui/atoms/KivImage';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';

interface RecentSearchItemProps {
  query: string;
  onPress(): void;
  onRemove(): void;
  /**
   * Goes on the wide touch area; the cross gets the same value with "-close" added, so it has to
   * differ from row to row for a test to find the right cross.
   */
  testID: string;
}

export function RecentSearchItem({ query, onPress, onRemove, testID }: RecentSearchItemProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.row}>
      <Touchable onPress={onPress} style={[styles.row, styles.entry]} testID={testID}>
        <KivImage source={IMAGES['icHistory/icHistory']()} size={24} />
        <Typography variant="button5" numberOfLines={1} style={styles.query}>
          {query}
        </Typography>
      </Touchable>
      <Touchable
        aria-label={t('transport_search_remove', query)}
        hitSlop={SPACINGS.c08}
        onPress={onRemove}
        testID={`${testID}-close`}
      >
        <X size={24} color={COLORS.darkGray} />
      </Touchable>
    </View>
  );
}

/**
 * The entry takes the width that the cross leaves, and the query takes what the icon leaves of
 * that, so a long query is cut to one line and does not push the cross out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  entry: { flex: 1, paddingVertical: SPACINGS.c12 },
  query: { flex: 1 },
});
