/*
 * Draws a banner picture that is one touchable as a whole, with a close button over its top right
 * corner if the banner can be dismissed. It keeps no state: when it shows and what a press or a
 * close does is up to the caller.
 */
import type { ImageBanner } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * The style needs width over height, hence the inversion there: a picture 350 wide becomes 126
 * high.
 */
const HEIGHT_PER_WIDTH = 0.36;

interface TrackFlightBannerViewProps {
  item: ImageBanner;
  onPress(): void;
  onClose(): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The picture's url is expected without a scheme, which is put in front of it. Without an image no
 * address is built.
 */
export function TrackFlightBannerView({ item, onPress, onClose, style }: TrackFlightBannerViewProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={style}>
      <Touchable aria-label={t('shop_and_dine_index_banner_label')} onPress={() => onPress()}>
        <ImageWithFallback source={{ uri: item.image && `https:${item.image.url}` }} style={styles.picture} />
      </Touchable>
      {item.canBeDismissed && (
        <IconButton
          source="icCrossWhite/icCrossWhite"
          size={24}
          aria-label={t('close_button')}
          onPress={() => onClose()}
          style={styles.close}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1 / HEIGHT_PER_WIDTH, borderRadius: 8 },
  close: { position: 'absolute', top: SPACINGS.c04, right: SPACINGS.c04 },
});
