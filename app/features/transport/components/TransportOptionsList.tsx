/*
 * Shows transport options as a grid of cards, each with a picture above a label. The caller passes
 * the options in display order and gives each its own press handler, so the grid knows nothing of
 * where they lead.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture, type PictureProps } from '@tarvo/ui/atoms/Picture';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View } from 'react-native';

/**
 * Holds translation and image keys rather than finished text and pictures; the list translates the
 * title when it renders.
 */
export interface TransportOption {
  titleKey: TranslationKey;
  imageKey: ImageKey;
  imageMode?: PictureProps['resizeMode'];
  testId: string;
  onPress(): void;
}

/**
 * The title key doubles as the React key, so two options in one list must not share a title.
 */
export function TransportOptionsList({ transportOptions }: { transportOptions: TransportOption[] }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.grid}>
      {transportOptions.map(({ titleKey, imageKey, imageMode, testId, onPress }) => (
        <ShadowCard key={titleKey} style={styles.card}>
          <Pressable
            role="button"
            testID={testId}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
            onPress={onPress}
          >
            <View style={styles.imageArea}>
              <Picture name={imageKey} size={52} resizeMode={imageMode} />
            </View>
            <View style={styles.labelArea}>
              <Typography variant="button1" numberOfLines={2} style={styles.label}>
                {t(titleKey)}
              </Typography>
            </View>
          </Pressable>
        </ShadowCard>
      ))}
    </View>
  );
}

/**
 * Two cards fill a row: twice 47% is 94%, and their side margins add 4 times 3, or 12, which fits
 * once the grid is at least 200 wide. A third card would go past 100% and wraps. Inside a tile the
 * picture and the label share the height 1.2 to 1, so the label area stays the same size whether
 * the text takes one line or two.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginBottom: SPACINGS.c30,
  },
  card: { width: '47%', height: 120, marginHorizontal: 3, marginVertical: SPACINGS.c10 },
  tile: { flex: 1, borderRadius: 8, paddingHorizontal: SPACINGS.c10, paddingTop: SPACINGS.c10 },
  pressed: { backgroundColor: COLORS.lightGray },
  imageArea: { flex: 1.2, alignItems: 'center', justifyContent: 'center' },
  labelArea: { flex: 1, justifyContent: 'center' },
  label: { textAlign: 'center' },
});
