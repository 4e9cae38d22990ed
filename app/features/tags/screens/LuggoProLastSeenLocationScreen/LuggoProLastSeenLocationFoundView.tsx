/*
 * Shows where a tag was last seen: a map centred on the place, the airport and time below it, and
 * a message with a link to the FAQ. An info button opens a bottom sheet with more explanation. The
 * texts are worked out first from the location, with fallbacks for missing details, and then laid
 * out.
 */
import type { LuggoTagLocation } from '@tarvo/api/records';
import { convertTimestampToDateTime } from '@tarvo/core/dates/displayTexts';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { replaceStringWithElement } from '@tarvo/core/text/replaceStringWithElement';
import { OutdoorMap } from '@tarvo/platform/outdoorMap';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface FoundViewProps {
  location: LuggoTagLocation;
  /**
   * May be empty, in which case the link is still drawn but pressing it does nothing.
   */
  faqUrl: string;
}

export function LuggoProLastSeenLocationFoundView({ location, faqUrl }: FoundViewProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { getAirport } = useFlightMetaUtil();
  const openInAppBrowser = useInAppBrowser();
  const [isInfoVisible, showInfo, hideInfo] = useCustomBottomSheetModal();

  const { lat, long, name, lastUpdatedTimestamp } = location;
  // Prefers the airport's full name, falls back to the name as it came with the location, and ends
  // with an empty string if that is missing too, so the translation gets a string.
  const place = t('luggopro_last_seen_location_airport', getAirport(name)?.name ?? name ?? '');
  // A missing timestamp, or one of zero, shows the placeholder instead of a date.
  const time = lastUpdatedTimestamp
    ? convertTimestampToDateTime(lastUpdatedTimestamp, language, false)
    : t('generic_empty_value_placeholder');
  // Used twice: it fills the gap in the message and is then the text searched for to put the link
  // in. Both must be the same string, or the link would not find its place.
  const linkText = t('luggopro_last_seen_location_message_substring');
  const link = (
    <LinkText
      key="link"
      variant="luggoProLastSeenBody"
      onPress={() => faqUrl && openInAppBrowser({ url: faqUrl, preserveCache: false })}
    >
      {linkText}
    </LinkText>
  );

  // The map and the marker's label use the same place text as the heading. The region has a fixed
  // span around the tag's coordinates.
  return (
    <>
      <OutdoorMap
        region={{ latitude: lat, longitude: long, latitudeDelta: 0.5, longitudeDelta: 0.0121 }}
        marker={<Picture name="luggoProLocation/luggoProLocation" />}
        hasGestures={false}
        label={place}
        style={styles.map}
      />
      <View style={styles.details}>
        <Typography variant="header3DarkBlue">{place}</Typography>
        <View style={styles.timeRow}>
          <Typography style={styles.time}>{t('luggopro_last_seen_location_time', time)}</Typography>
          <IconButton
            source="icInfo/icInfo"
            size={30}
            tintColor={COLORS.darkBlue}
            aria-label={t('generic_more_info')}
            onPress={showInfo}
          />
        </View>
        <Typography variant="luggoProLastSeenBody">
          {replaceStringWithElement(t('luggopro_last_seen_location_message', linkText), linkText, link)}
        </Typography>
      </View>
      <CustomBottomSheetModal
        visible={isInfoVisible}
        onDismiss={hideInfo}
        message={t('luggopro_bottom_sheet_last_seen_location')}
        buttons={[{ children: t('generic_ok'), onPress: hideInfo }]}
      />
    </>
  );
}

/**
 * The map starts from no height and grows into what the details leave, but not below 200. In a
 * parent 800 high, the details take at least 400, and the map gets the other 400 as long as the
 * texts fit.
 */
const styles = StyleSheet.create({
  map: { flexGrow: 1, flexBasis: 0, minHeight: 200 },
  details: { minHeight: '50%', gap: SPACINGS.c12, padding: SPACINGS.c20 },
  timeRow: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c04 },
  time: { flexShrink: 1 },
});
