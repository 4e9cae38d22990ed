/*
 * Draws the bar above the flight with back, baggage and share buttons. What they do comes from the
 * detail object, except sharing, which is set up here from the flight and logged on the way. The
 * baggage button appears only for a linkable flight, and its icon and label follow whether a tag
 * is linked.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { FlightDetail } from './hooks/useFlightDetail';
import { useShareFlight } from './hooks/useShareFlight';

const IDS = TEST_IDS.flightDetailPage.header;
/**
 * Gives icons of size 40, 30 and 20 the same 44 by 44 box, so the small share icon is as easy to
 * hit as the back arrow.
 */
const TARGET = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;
/**
 * No extra hitSlop, since the boxes already have their full size and lie side by side, where wider
 * areas would overlap.
 */
const ICON = { tintColor: COLORS.white, style: TARGET, hitSlop: 0 };

export function FlightHeader({ detail }: { detail: FlightDetail }) {
  const { t } = useSprintfTranslation();
  // Added as a margin above the bar, so its height of 56 stays free of the status bar or notch.
  const { top } = useCachedSafeAreaInsets();
  const { isLinkable, isLinked } = detail.tags;
  const shareFlight = useShareFlight(detail.flight);

  function share() {
    detail.events.logPageTap('flightShare');
    shareFlight();
  }

  return (
    <View style={[styles.bar, { marginTop: top }]}>
      <IconButton
        {...ICON}
        source="icBack/icBack"
        size={40}
        aria-label={t('generic_back')}
        testID={IDS.BACK_ICON}
        onPress={detail.close}
      />
      <View style={styles.space} />
      {isLinkable && (
        <IconButton
          {...ICON}
          size={30}
          source={isLinked ? 'icUntrackFlight/icUntrackFlight' : 'icTrackFlight/icTrackFlight'}
          aria-label={t(isLinked ? 'control_unlink_baggage_tag' : 'control_link_baggage_tag')}
          testID={IDS.LIKE_ICON}
          onPress={detail.onBaggagePress}
        />
      )}
      <IconButton
        {...ICON}
        size={20}
        source="Flight_Details/icShare/icShare"
        aria-label={t('control_share')}
        testID={IDS.SHARE_ICON}
        onPress={share}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: SPACINGS.c06 },
  space: { flex: 1 },
});
