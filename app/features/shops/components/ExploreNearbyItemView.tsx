/*
 * Draws one card for a nearby item: a picture, a title of up to two lines, and a line with opening
 * hours and terminal. While loading, the same frame holds a skeleton that follows the layout of
 * the real content, so the card changes little when the data arrives. The constants for picture,
 * title and gaps are shared by both states for that reason.
 */
import { isAndroid } from '@tarvo/core/device/platform';
import type { NearbyItem } from '@tarvo/core/domains/shops/nearby/nearbyItems';
import { terminalName } from '@tarvo/core/domains/shops/shopAddress';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { OpeningHoursText } from '@tarvo/ui/molecules/OpeningHoursText';
import { SkeletonPlaceholder } from '@tarvo/ui/molecules/SkeletonPlaceholder';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

/**
 * The card does not apply this width and height itself; its outer size comes from the style the
 * caller passes.
 */
export const EXPLORE_NEARBY_ITEM_WIDTH = 260;
export const EXPLORE_NEARBY_ITEM_HEIGHT = 185;
/**
 * Width over height: a card 260 wide gets a picture 150 high, and one 130 wide gets 75.
 */
const EXPLORE_NEARBY_IMAGE_ASPECT_RATIO = 260 / 150;
const EXPLORE_NEARBY_TITLE_MAX_LINES = 2;
const EXPLORE_NEARBY_TITLE_LINE_HEIGHT = 18;
const EXPLORE_NEARBY_SUBTITLE_HEIGHT = 16;

interface ExploreNearbyItemViewProps {
  item: NearbyItem;
  itemOnPress?(item: NearbyItem): void;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * While loading, the card takes no presses and is hidden from screen readers, as there is nothing
 * yet to open or read out.
 */
export function ExploreNearbyItemView({
  item,
  itemOnPress,
  isLoading = false,
  style,
}: ExploreNearbyItemViewProps) {
  return (
    <Touchable disabled={isLoading} aria-hidden={isLoading} onPress={() => itemOnPress?.(item)} style={style}>
      {isLoading ? <CardSkeleton /> : <CardContent item={item} />}
    </Touchable>
  );
}

function CardSkeleton() {
  const { fontScale } = useWindowDimensions();
  // Text grows with the system's font size, so the placeholder does too: 2 lines of 18 make 36 at
  // scale 1 and 54 at scale 1.5. It reserves both lines even if the title turns out to need one.
  const titleHeight = EXPLORE_NEARBY_TITLE_MAX_LINES * EXPLORE_NEARBY_TITLE_LINE_HEIGHT * fontScale;
  return (
    <>
      <SkeletonPlaceholder style={styles.picture} />
      <SkeletonPlaceholder width="100%" height={titleHeight} style={styles.titleGap} />
      <SkeletonPlaceholder width="80%" height={EXPLORE_NEARBY_SUBTITLE_HEIGHT} style={styles.subtitleGap} />
    </>
  );
}

/**
 * A logo standing in for a photo is shown whole on white, while a photo fills the frame and may be
 * cropped. Title and subtitle are left out entirely when they have no data, and each carries its
 * own space above, so a missing one leaves no gap.
 */
function CardContent({
  item: { title, openHours, terminal, imageURL, isLogoFallback },
}: {
  item: NearbyItem;
}) {
  const { t } = useSprintfTranslation();
  return (
    <>
      <ImageWithFallback
        source={{ uri: normalizeImageURL(imageURL) }}
        resizeMode={isLogoFallback ? 'contain' : 'cover'}
        style={[styles.picture, isLogoFallback && styles.logo]}
      />
      {Boolean(title) && (
        <Typography
          variant="tiny4"
          numberOfLines={EXPLORE_NEARBY_TITLE_MAX_LINES}
          style={[styles.title, styles.titleGap]}
        >
          {title}
        </Typography>
      )}
      {Boolean(openHours || terminal) && (
        <Typography
          variant="tiny5"
          numberOfLines={1}
          style={isAndroid() ? styles.androidSubtitle : styles.subtitleGap}
        >
          <OpeningHoursText
            openingHoursString={openHours}
            statusTextUseGeneralColor={false}
            statusTextStyle={TEXT_STYLES.tiny5}
            openingHoursTextStyle={TEXT_STYLES.tiny5}
          />
          {terminal ? ` • ${terminalName(t, terminal)}` : null}
        </Typography>
      )}
    </>
  );
}

/**
 * Android gets the subtitle's space from the line height instead of a margin: 21 equals the
 * subtitle height of 16 plus the gap of 5 used elsewhere.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: EXPLORE_NEARBY_IMAGE_ASPECT_RATIO, borderRadius: 12 },
  logo: { backgroundColor: COLORS.white },
  title: { color: COLORS.black, lineHeight: EXPLORE_NEARBY_TITLE_LINE_HEIGHT },
  titleGap: { marginTop: SPACINGS.c10 },
  subtitleGap: { marginTop: 5 },
  androidSubtitle: { lineHeight: 21 },
});
