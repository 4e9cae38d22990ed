/*
 * Pairs an information icon with a dialog that shows an explanatory picture. InfoButton holds
 * whether it is open, while InfoView draws the content and reports a press on its cross through
 * onClose. The dialog is mounted only while open, so the picture isn't loaded before someone asks
 * for it.
 */
import { getSSOImageURL, type RewardsGraphic } from '@tarvo/core/domains/rewards/rewardsLinks';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Image } from '@tarvo/platform/image';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { KivDialog } from '../../../../components/KivDialog';

interface InfoButtonProps {
  graphic: RewardsGraphic;
  /** What the picture explains. */
  subject: string;
  icon: ImageKey;
  size: number;
}

/** An information icon, and the picture of the rewards programme that it shows. */
export function InfoButton({ graphic, subject, icon, size }: InfoButtonProps) {
  const { t, i18n } = useSprintfTranslation();
  const [isShown, setIsShown] = useState(false);
  // The icon, the dialog and the picture share this label, so a screen reader announces the same
  // subject for all three.
  const label = t('member_about_label', subject);
  // The dialog's own close button is turned off because InfoView has a cross, which is what sets
  // isShown back to false.
  return (
    <>
      <IconButton source={icon} size={size} aria-label={label} onPress={() => setIsShown(true)} />
      {isShown && (
        <KivDialog label={label} showClose={false}>
          <InfoView
            uri={getSSOImageURL(i18n.resolvedLanguage, graphic)}
            label={label}
            onClose={() => setIsShown(false)}
          />
        </KivDialog>
      )}
    </>
  );
}

/**
 * A remote picture has no size until it is loaded, so the box is sized from the window: at a
 * height of 800 it is 400 high. The picture fills what the cross leaves, and 'contain' shows it
 * whole at its own proportions.
 */
function InfoView({ uri, label, onClose }: { uri: string; label: string; onClose(): void }) {
  const { t } = useSprintfTranslation();
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.box, { width: width - SPACINGS.c40, height: height / 2 }]}>
      <IconButton
        source="icCrossBlack/icCrossBlack"
        size={15}
        aria-label={t('close_button')}
        onPress={onClose}
        style={styles.cross}
      />
      <Image source={{ uri }} label={label} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: SPACINGS.c15,
    borderRadius: 20,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ radius: 12 }),
  },
  cross: { alignSelf: 'flex-end' },
  picture: { flex: 1 },
});
