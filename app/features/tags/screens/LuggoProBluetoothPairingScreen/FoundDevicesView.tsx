/*
 * Lists the tags found so far and hands the chosen one to the parent. A press first stores the row
 * in chosen, which fades the page out; onSelect follows when the fade time is over. Clearing
 * chosen afterwards fades the list back in, for the case that the parent keeps this view. Two
 * shared values drive the looks: entrance for the arrival and opacity for the choice.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { FoundDeviceRow } from './FoundDeviceRow';
import { PairingPage, sharedStyles } from './PairingPage';
import { SearchProgress } from './SearchProgress';
import { useEntrance } from './useEntrance';
import type { Countdown, LuggoProPairingDevice } from './useTagSearch';

const TRANSITION_MS = 100;
const SLIDE_DISTANCE = 100;

interface FoundDevicesViewProps {
  luggoProDevices: LuggoProPairingDevice[];
  /** The tag to reconnect, which can be chosen although it is registered. */
  targetId?: string;
  /**
   * Without it no search progress is drawn, and the footer takes the atBottom style.
   */
  countdown?: Countdown;
  onSelect(row: LuggoProPairingDevice): void;
}

export function FoundDevicesView({ luggoProDevices, targetId, countdown, onSelect }: FoundDevicesViewProps) {
  const { t } = useSprintfTranslation();
  const { height } = useWindowDimensions();
  const [chosen, setChosen] = useState<LuggoProPairingDevice>();
  const entrance = useEntrance(TRANSITION_MS);
  const opacity = useSharedValue(1);

  // A choice that leads nowhere brings the list back.
  const handOver = useEffectEvent((row: LuggoProPairingDevice) => {
    onSelect(row);
    setChosen(undefined);
  });
  useEffect(() => {
    opacity.set(withTiming(chosen ? 0 : 1, { duration: TRANSITION_MS }));
    // The timer lasts as long as the fade. The cleanup drops it when the view goes away first, so
    // that no choice is reported from a page that has been left.
    const timer = chosen && setTimeout(() => handOver(chosen), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [chosen, opacity]);

  // The offset shrinks as entrance grows: 0.25 leaves 75 of the 100, and 1 none.
  const listStyle = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: (1 - entrance.get()) * SLIDE_DISTANCE }],
  }));
  const footerStyle = useAnimatedStyle(() => ({ opacity: entrance.get() * opacity.get() }));

  // An owned tag is blocked unless it is lost or the target. first ?? row keeps the first press,
  // so a quick second one on another row can't change the choice or restart the timer. The list
  // scrolls within a quarter of the window height, 200 of 800.
  return (
    <PairingPage>
      <Animated.View style={listStyle}>
        <Typography role="heading" variant="header5">
          {t('luggo_pro_bluetooth_search_available_tags_header')}
        </Typography>
        <ScrollView nestedScrollEnabled persistentScrollbar style={[styles.list, { maxHeight: height / 4 }]}>
          {luggoProDevices.map((row) => (
            <FoundDeviceRow
              key={row.id}
              tagId={row.id}
              isRegistered={row.owned && !row.lost && row.id !== targetId}
              onPress={() => setChosen((first) => first ?? row)}
            />
          ))}
        </ScrollView>
      </Animated.View>
      {countdown && (
        <SearchProgress
          countdown={countdown}
          caption="luggo_pro_bluetooth_search_spinner_searching_continue"
        />
      )}
      <Animated.View style={[!countdown && sharedStyles.atBottom, footerStyle]}>
        <ShadowCard style={styles.footer}>
          <Picture name="LuggoPro/luggoProPairingFooter/luggoProPairingFooter" height={80} />
          <Typography variant="body6" style={styles.footerText}>
            {t('luggopro_pairing_detected_devices_footer')}
          </Typography>
        </ShadowCard>
      </Animated.View>
    </PairingPage>
  );
}

const styles = StyleSheet.create({
  list: { marginVertical: SPACINGS.c08 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c16, padding: SPACINGS.c16 },
  footerText: { flex: 1 },
});
