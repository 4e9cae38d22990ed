/*
 * Shows the actions for a tag as a row of tiles that scrolls sideways. The list is rebuilt on each
 * render from the tag, so its link status decides the wording, the picture and what a press does,
 * and its model decides which tiles appear. Steps that need a confirmation are not carried out
 * here: the tile asks the parent to open a sheet, which does the rest. The others navigate
 * directly.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { isTagLinked } from '@tarvo/core/domains/tags/linkStatus';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet } from 'react-native';
import type { LogControl } from './useDetailTaps';
import type { DetailSheet } from './useTagEndings';

const IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoDetailScreen;

/**
 * `title` is a translation key, and is translated when the tile is drawn. Leaving out `isProOnly`
 * shows the action for both kinds of tag.
 */
interface LuggoDetailActionItem {
  id: string;
  title: TranslationKey;
  imageUrl: ImageKey;
  imageStyle: { width: number; height: number };
  isProOnly?: boolean;
  testID?: string;
  onPress(): void;
}

export function ActionRow({
  tag,
  logControl,
  openSheet,
}: {
  tag: LuggoTag;
  logControl: LogControl;
  openSheet(sheet: DetailSheet): void;
}) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const isLinked = isTagLinked(tag);

  // The ids serve as React keys and must stay unique. The array order is the order on screen, so a
  // basic tag shows 1, 4 and 5, and a Pro tag all five.
  const actions: LuggoDetailActionItem[] = [
    {
      id: '1',
      title: isLinked ? 'flight_details_remove_flight_button' : 'luggo_detail_link_flight_button',
      imageUrl: isLinked ? 'icUntrackFlight/icUntrackFlight' : 'icTrackFlight/icTrackFlight',
      imageStyle: { width: 30, height: 30.7 },
      testID: IDS.TRACK_FLIGHT_BUTTON,
      // One tile serves both directions. A linked tag gets the sheet that confirms the removal;
      // one without a link goes to the flight screen with this tag already selected.
      onPress() {
        logControl(isLinked ? 'untrack' : 'track');
        if (isLinked) openSheet('unlink');
        else navigation.navigate('LuggoTrackBaggageScreen', { preselectedLuggoId: tag.id });
      },
    },
    {
      id: '2',
      title: 'luggo_detail_health_check_button',
      imageUrl: 'icHealthCheck/icHealthCheck',
      imageStyle: { width: 35, height: 32 },
      isProOnly: true,
      onPress() {
        logControl('healthCheck');
        navigation.navigate('LuggoProHealthCheckScreen', { targetedLuggo: tag });
      },
    },
    {
      id: '3',
      title: 'luggo_detail_last_location_button',
      imageUrl: 'icLocation/icLocation',
      imageStyle: { width: 60, height: 80 },
      isProOnly: true,
      // Hands over the location held in the tag record at the time of the last render.
      onPress: () => navigation.navigate('LuggoProLastSeenLocationScreen', { location: tag.location }),
    },
    {
      id: '4',
      title: 'luggo_detail_report_lost_button',
      imageUrl: 'icReportLost/icReportLost',
      imageStyle: { width: 18.8, height: 32 },
      testID: IDS.REPORT_LOST_BUTTON,
      onPress() {
        logControl('reportLost');
        openSheet('reportLost');
      },
    },
    {
      id: '5',
      title: 'luggo_detail_unregister_button',
      imageUrl: 'icUnregisterTag/icUnregisterTag',
      imageStyle: { width: 33.6, height: 31.2 },
      testID: IDS.UNREGISTER_BUTTON,
      // A tag has to be free of its flight before it can be unregistered. A linked one therefore
      // gets a sheet that explains this and has no button to go ahead.
      onPress() {
        logControl('unregister');
        openSheet(isLinked ? 'unableToUnregister' : 'unregister');
      },
    },
  ];

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.tiles}
    >
      {actions
        .filter(({ isProOnly }) => !isProOnly || isLuggoPro(tag))
        .map(({ id, title, imageUrl, imageStyle, testID, onPress }) => (
          <Touchable key={id} onPress={onPress} style={styles.action} testID={testID}>
            <ShadowCard style={styles.tile}>
              <Picture name={imageUrl} {...imageStyle} />
            </ShadowCard>
            <Typography variant="small1" style={styles.title}>
              {t(title)}
            </Typography>
          </Touchable>
        ))}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows to fill free space by default, which `flexGrow: 0` prevents, so the row is
 * as tall as its tiles. The negative margin widens the row past its parent's content on both
 * sides, and the padding of the content brings the first and last tile back in. Titles are 70 wide
 * and tiles 64, so a title can stand out by 3 on either side of its centred tile.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginHorizontal: -SPACINGS.c20 },
  tiles: { gap: SPACINGS.c10, paddingHorizontal: SPACINGS.c16, paddingVertical: SPACINGS.c24 },
  action: { alignItems: 'center', gap: SPACINGS.c08 },
  tile: {
    width: 64,
    height: 64,
    padding: 0,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { width: 70, textAlign: 'center' },
});
