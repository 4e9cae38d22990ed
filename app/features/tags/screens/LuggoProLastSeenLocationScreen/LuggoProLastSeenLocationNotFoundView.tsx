/*
 * Tells the user that no last location is known, with a picture, a title and a subtitle, above a
 * button that hands the press to the caller.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * Does no navigation itself, so the parent decides what the button leads to.
 */
export function LuggoProLastSeenLocationNotFoundView({ onBackPress }: { onBackPress(): void }) {
  const { t } = useSprintfTranslation();
  return (
    <>
      <View style={styles.notice}>
        <Picture name="ic_noLocation/ic_noLocation" width={150} height={145} />
        <Typography role="heading" variant="header5" style={styles.centred}>
          {t('luggopro_last_seen_location_error_title')}
        </Typography>
        <Typography style={styles.centred}>{t('luggopro_last_seen_location_error_subtitle')}</Typography>
      </View>
      <PillButton variant="primaryBlue" isCompact={false} onPress={onBackPress}>
        {t('generic_ok')}
      </PillButton>
    </>
  );
}

/**
 * The notice grows to fill the free height, which centres its content and pushes the button to the
 * bottom.
 */
const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c16 },
  centred: { textAlign: 'center' },
});
