/*
 * Draws one notice as a white box with a picture and a message, and adds a chevron if it can be
 * pressed.
 */
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { Animation } from '@tarvo/ui/atoms/Animation';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';

export interface TrackedFlightInfoBannerItem {
  id: string;
  message: string;
  /**
   * Without an address the built-in animation is drawn. It does not step in for a picture that
   * fails to load.
   */
  iconURL?: string;
  /**
   * Its presence alone decides whether the box can be pressed.
   */
  onPress?(): void;
}

export function TrackedFlightInfoBanner({
  iconURL,
  message,
  onPress,
}: Omit<TrackedFlightInfoBannerItem, 'id'>) {
  // Shared by both kinds of box, so they look alike. As a fragment it makes its parts direct
  // children of the box, whose row layout and gap then apply to them.
  const notice = (
    <>
      {iconURL ? (
        <ImageWithFallback
          source={{ uri: normalizeImageURL(iconURL) }}
          size={40}
          resizeMode="contain"
          isShowFallback={false}
        />
      ) : (
        <Animation name="tracked_flight_info_banner" size={40} />
      )}
      <Typography variant="small1Bold" style={styles.message}>
        {message}
      </Typography>
    </>
  );

  if (!onPress) return <View style={styles.box}>{notice}</View>;
  return (
    <Touchable activeOpacity={0.88} onPress={onPress} style={styles.box}>
      {notice}
      <ChevronRight size={20} color={COLORS.darkBlue} />
    </Touchable>
  );
}

/**
 * Growing lets the box fill a page made taller by its neighbours, and the flexible message pushes
 * the chevron to the far edge.
 */
const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c12,
    minHeight: 65,
    paddingVertical: SPACINGS.c10,
    paddingHorizontal: SPACINGS.c12,
    borderRadius: 8,
    backgroundColor: COLORS.white,
  },
  message: { flex: 1, lineHeight: 18 },
});
