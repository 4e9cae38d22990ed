/*
 * Draws one found tag as a pressable row with an icon and its id. A registered tag stays in the
 * list but can't be pressed, and says why in a second line.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View } from 'react-native';

interface FoundDeviceRowProps {
  tagId: string;
  /**
   * Decided by the parent, which also passes false for an owned tag that is lost or is to be
   * reconnected.
   */
  isRegistered: boolean;
  onPress(): void;
}

export function FoundDeviceRow({ tagId, isRegistered, onPress }: FoundDeviceRowProps) {
  const { t } = useSprintfTranslation();
  // The one flag blocks the press, greys icon and id, and adds the caption.
  return (
    <Pressable
      role="button"
      disabled={isRegistered}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Picture name="icTag/icTag" size={30} tint={isRegistered ? COLORS.luggoProGray : undefined} />
      <View style={styles.texts}>
        <Typography variant="luggoItemViewName" style={isRegistered && styles.registered}>
          {t('luggo_pro_bluetooth_search_result_tag_id', tagId)}
        </Typography>
        {isRegistered && <Typography variant="small1">{t('luggo_pro_already_registered')}</Typography>}
      </View>
    </Pressable>
  );
}

/**
 * flex: 1 gives the texts the width that the icon leaves.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c12,
    paddingVertical: SPACINGS.c12,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.lightGray,
  },
  pressed: { backgroundColor: COLORS.luggoProLightGray },
  texts: { flex: 1 },
  registered: { color: COLORS.luggoProGray },
});
