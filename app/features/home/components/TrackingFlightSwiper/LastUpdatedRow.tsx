/*
 * Works out how many minutes ago the last fetch was and renders again as that number changes. The
 * clock lives in Age, which is mounted only while offline, so no timer runs otherwise.
 */
import { getTrackedFlightElapsedDuration } from '@tarvo/core/dates/arithmetic';
import { MINUTE_MS } from '@tarvo/core/dates/units';
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

function Age({ since }: { since: number }) {
  const { t } = useSprintfTranslation();
  const [now, setNow] = useState(Date.now);

  // Timers may be held up in the background, so the time is read again on return.
  useOnForeground(() => setNow(Date.now()));
  // At 150 seconds of age 30 are left over, so it waits another 30 and fires at 180. Each tick
  // changes now, which sets the next timer. A clock set back behind the fetch counts as age 0 and
  // waits a full minute.
  useEffect(() => {
    // Steps at each whole minute after the fetch.
    const timer = setTimeout(() => setNow(Date.now()), MINUTE_MS - (Math.max(0, now - since) % MINUTE_MS));
    return () => clearTimeout(timer);
  }, [now, since]);

  const { hours, minutes } = getTrackedFlightElapsedDuration(since, now);
  const age =
    hours > 0
      ? t('flights_last_updated_relative_hours_minutes', String(hours), String(minutes))
      : t('flights_last_updated_relative_minutes', String(minutes));

  return (
    <>
      <Picture name="refresh/refresh" size={12} tint={COLORS.white} style={styles.icon} />
      <Typography variant="body5" testID={TEST_IDS.homePage.trackedFlight.LAST_UPDATED}>
        {t('flights_last_updated_relative', age)}
      </Typography>
    </>
  );
}

/** Tells the age of the cards while offline. It always keeps its height, so that the cards do not jump. */
export function LastUpdatedRow({ lastFetchedAt }: { lastFetchedAt: number | null }) {
  // Compared with false, so a state not yet known does not pass for offline.
  const isOffline = useIsConnected() === false;
  // The key mounts Age anew for each fetch, so its clock starts from the current time and not from
  // one before that fetch.
  return (
    <View style={styles.row}>
      {isOffline && lastFetchedAt !== null && <Age key={lastFetchedAt} since={lastFetchedAt} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c06,
    minHeight: 24,
    pointerEvents: 'none',
  },
  icon: { transform: [{ rotate: '-135deg' }] },
});
