/*
 * Shows a row of four suggested apps, each as a picture with its name, and opens the store listing
 * that fits the device when one is pressed. The listings come from the settings, one address per
 * operating system. Tile width is computed from the window and handed to each tile, and a tap is
 * logged before the link is opened.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isAndroid } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { openContentLink } from '@tarvo/core/links/openContentLink';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { device } from '@tarvo/platform/device';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { settings } from '@tarvo/settings';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

type Listings = Record<OperatingSystem, string>;

const { mobility, safety, eChannel, immigration } = settings.suggestedApps;

/**
 * The width sum in MoreTravelInformationView is written for four tiles, so adding or removing an
 * entry means changing its divisor and its number of gaps. The name key is also the React key and
 * has to be unique.
 */
const TRAVEL_INFORMATION_APPS: { url: Listings; nameKey: TranslationKey; imageKey: ImageKey }[] = [
  { url: mobility, nameKey: 'more_menu_app_suggestion_routavia', imageKey: 'vLeTransport/Mobility' },
  { url: safety, nameKey: 'more_menu_app_suggestion_covensure', imageKey: 'sbMobileIcon/sb' },
  {
    url: eChannel,
    nameKey: 'more_menu_app_suggestion_contactless_e_channel',
    imageKey: 'contactlessEChannel/eChan',
  },
  {
    url: immigration,
    nameKey: 'more_menu_app_suggestion_immigration_department',
    imageKey: 'immigrationDepartment/immigration',
  },
];

interface TileProps {
  width: number;
  name: string;
  imgSrc: ImageKey;
  onPress(): void;
}

/**
 * The picture shrinks with a tile narrower than 75 but doesn't grow past 75 on a wider one.
 */
function MoreTravelInformationItem({ width, name, imgSrc, onPress }: TileProps) {
  return (
    <Touchable style={[styles.tile, { width }]} onPress={onPress}>
      <Picture name={imgSrc} size={Math.min(width, 75)} />
      <Typography
        variant="small1"
        numberOfLines={2}
        ellipsizeMode={isAndroid() ? 'tail' : 'clip'}
        style={[styles.name, isAndroid() && styles.androidName]}
      >
        {name}
      </Typography>
    </Touchable>
  );
}

export function MoreTravelInformationView() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Takes off the page's padding on both sides and the three gaps between four tiles. If c18 is 18
  // and c20 is 20, a window 396 wide gives (396 - 36 - 60) / 4 = 75.
  const width = (useWindowDimensions().width - 2 * SPACINGS.c18 - 3 * SPACINGS.c20) / 4;

  // The logged id is cut from the Android listing on every system, so one app counts under one id.
  // An address ending in "id=com.example.app" gives "com.example.app", and one without "id=" gives
  // an empty string.
  async function open(url: Listings) {
    logTap('moreAppSuggestionsTap', { app_store_id: url.android.split('id=')[1] ?? '' });
    await openContentLink(url[device.os()]);
  }

  return (
    <View style={[styles.row, { height: width + 120 }]}>
      {TRAVEL_INFORMATION_APPS.map(({ url, nameKey, imageKey }) => (
        <MoreTravelInformationItem
          key={nameKey}
          width={width}
          name={t(nameKey)}
          imgSrc={imageKey}
          onPress={() => open(url)}
        />
      ))}
    </View>
  );
}

/**
 * The name's minimum of 85 can exceed the tile: at a tile width of 75 it reaches 5 into the space
 * on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACINGS.c20, paddingTop: SPACINGS.c10 },
  tile: { alignItems: 'center', gap: SPACINGS.c08 },
  name: { minWidth: 85, lineHeight: 16, textAlign: 'center' },
  androidName: { fontSize: 12 },
});
