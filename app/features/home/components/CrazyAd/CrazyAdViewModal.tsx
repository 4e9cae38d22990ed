/*
 * Renders an advertisement as an overlay with a picture, a "do not show again" checkbox and one or
 * two buttons. It owns the checkbox value and nothing else: visibility, the advertisement and the
 * effect of each press belong to the caller. The value is stored nowhere here, so it leaves
 * through the handlers, which receive it at the moment of closing or exploring. The picture is
 * scaled to the window before it is drawn.
 */
import type { ContentfulAdvertisement, ContentfulImage } from '@tarvo/api/records';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { OverlayModal } from '@tarvo/ui/atoms/OverlayModal';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { CheckboxRow } from '@tarvo/ui/molecules/CheckboxRow';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

const IDS = TEST_IDS.crazyAdPage;

/**
 * Fits the image inside a box of 90% of the window width, capped at 400, and half the window
 * height, keeping its proportions. In a 400 by 800 window the box is 360 by 400; an image of 1200
 * by 600 has ratio 2, so the width is min(360, 800) = 360 and the height min(400, 180) = 180.
 */
function usePictureSize(image?: ContentfulImage) {
  const window = useWindowDimensions();
  const box = { width: Math.min(0.9 * window.width, 400), height: 0.5 * window.height };
  // A missing or zero dimension gives no usable ratio, so the whole box is used and the division
  // below is skipped.
  if (!image?.width || !image.height) return box;
  const ratio = image.width / image.height;
  return { width: Math.min(box.width, box.height * ratio), height: Math.min(box.height, box.width / ratio) };
}

interface CrazyAdViewModalProps {
  visible: boolean;
  advertisement: ContentfulAdvertisement;
  onShow(): void;
  /**
   * Gets no checkbox value, unlike the three handlers below.
   */
  onImagePress(): void;
  onExplorerButtonPress(dontShowAgain: boolean): void;
  onCloseButtonPress(dontShowAgain: boolean): void;
  onDismiss(dontShowAgain: boolean): void;
}

export function CrazyAdViewModal({
  visible,
  advertisement: { id, image, url },
  ...handlers
}: CrazyAdViewModalProps) {
  const { t } = useSprintfTranslation();
  const [dontShowAgain, setDontShowAgain] = useState(false);
  const size = usePictureSize(image);
  // Shared by the backdrop and the system close request, so both report the same checkbox value.
  const dismiss = () => handlers.onDismiss(dontShowAgain);

  useLogPageEvent({
    pageName: visible ? 'crazyAdModal' : undefined,
    firebase: { eventType: 'screen', eventParams: { adID: id } },
  });

  // The backdrop is a sibling placed before the card, not its parent. A tap on the card's own
  // padding therefore doesn't reach it and leaves the modal open.
  return (
    <OverlayModal
      visible={visible}
      aria-label={t('home_advertisement_label')}
      onShow={() => handlers.onShow()}
      onRequestClose={dismiss}
    >
      <View style={styles.screen} testID={IDS.CRAZY_AD_PAGE_VIEW}>
        <Pressable accessible={false} focusable={false} onPress={dismiss} style={StyleSheet.absoluteFill} />
        <View style={styles.card}>
          <Pressable
            role="button"
            aria-label={t('home_advertisement_label')}
            onPress={() => handlers.onImagePress()}
            style={styles.picture}
          >
            <ImageWithFallback
              source={{ uri: normalizeImageURL(image?.url) }}
              {...size}
              isShowLoading
              isShowFallback={false}
            />
          </Pressable>
          <CheckboxRow
            label={t('advertisement_do_not_show_again_button')}
            value={dontShowAgain}
            onPress={setDontShowAgain}
            style={styles.choice}
          />
          <View style={styles.buttons} testID={IDS.CRAZY_AD_BUTTONS_CONTAINER}>
            {Boolean(url) && (
              <PillButton
                variant="primaryBlue"
                isActiveOpacityDisabled
                onPress={() => handlers.onExplorerButtonPress(dontShowAgain)}
                style={styles.explore}
                testID={IDS.CRAZY_AD_EXPLORE_BUTTON}
              >
                {t('advertisement_explore_button')}
              </PillButton>
            )}
            <PillButton
              variant="secondaryBlue"
              isActiveOpacityDisabled
              onPress={() => handlers.onCloseButtonPress(dontShowAgain)}
              style={styles.close}
              testID={IDS.CRAZY_AD_CLOSE_BUTTON}
            >
              {t('advertisement_close_button')}
            </PillButton>
          </View>
        </View>
      </View>
    </OverlayModal>
  );
}

/**
 * The buttons split the row 100 to 65, about 61% for the first. Without a url the close button is
 * alone and fills the row.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black70 },
  card: {
    minWidth: 270,
    gap: SPACINGS.c15,
    padding: SPACINGS.c10,
    paddingBottom: SPACINGS.c20,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  picture: { alignSelf: 'center' },
  choice: { paddingVertical: SPACINGS.c04, paddingHorizontal: SPACINGS.c06 },
  buttons: { flexDirection: 'row', gap: SPACINGS.c10 },
  explore: { flex: 100 },
  close: { flex: 65 },
});
