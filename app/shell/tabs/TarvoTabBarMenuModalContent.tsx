/*
 * Shows the quick menu as a ring of round shortcuts on a panel under the arc, with the rest of the
 * screen as a backdrop that closes it. The items and their actions come from `useQuickMenuItems`;
 * here they are placed by angle and radius. A press runs the item's action, then logs it and
 * resets the flight filter.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isIOS } from '@tarvo/core/device/platform';
import { resetFlightFilter } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomTabArc } from './BottomTabArc';
import { type QuickMenuItem, useQuickMenuItems } from './useQuickMenuItems';

const SOURCE = 'TarvoTabBarMenuModalContent';

function RingItem({ item, radius }: { item: QuickMenuItem; radius: number }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { angle, selected } = item;
  const radians = (angle * Math.PI) / 180;
  // Items start at the ring's centre, as they are absolute children of a centred container, and
  // are shifted from there. Since y grows downwards, an angle of 271 with radius 100 gives about
  // (2, -100), the top, and 342 gives about (95, -31), the upper right.
  const transform = [{ translateX: radius * Math.cos(radians) }, { translateY: radius * Math.sin(radians) }];

  function select() {
    logUserAction(`Pressed "${selected}"`, SOURCE);
    // Runs first; the logging and the reset follow for whichever item it is, also when it keeps
    // the modal open.
    item.open();
    logTap('qvxQuickMenu', { selected });
    resetFlightFilter();
  }

  return (
    <Touchable testID={item.testID} style={[styles.item, { transform }]} onPress={select}>
      <View style={styles.circle}>
        <Picture name={item.icon} size={48} />
      </View>
      <Typography variant="navigationBar" style={styles.label}>
        {t(item.label)}
      </Typography>
    </Touchable>
  );
}

/** The ring of shortcuts that rises from the tab bar's centre button. */
export function TarvoTabBarMenuModalContent() {
  const { t } = useSprintfTranslation();
  const { closeModal } = useModal();
  const items = useQuickMenuItems();
  const { width, height } = useWindowDimensions();
  // Padding below the ring: an inset of 34 on iOS gives 64, one of 48 on Android gives 53, and no
  // inset gives 30 on either.
  const { bottom } = useCachedSafeAreaInsets();
  // Narrow windows use a larger share of their width. At 360 by 740 the radius is min(102.9,
  // 105.7) = 102.9; at 400 by 660 the height decides, with min(100, 94.3) = 94.3. Absolute items
  // add no height to their parent, so the ring's is set by hand: 40 points beyond the radius at
  // top and bottom.
  const radius = Math.min(width / (width < 380 ? 3.5 : 4), height / 7);

  function dismiss() {
    logUserAction('Pressed backdrop to close menu', SOURCE);
    closeModal();
  }

  return (
    <View style={styles.fill}>
      <Pressable role="button" aria-label={t('close_button')} style={styles.fill} onPress={dismiss} />
      <BottomTabArc />
      <View style={[styles.panel, { paddingBottom: bottom + (bottom === 0 || isIOS() ? 30 : 5) }]}>
        <View style={[styles.ring, { height: 2 * (radius + 40) }]}>
          {items.map((item) => (
            <RingItem key={item.label} item={item} radius={radius} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { marginTop: -3, backgroundColor: COLORS.navigationBar },
  ring: { alignItems: 'center', justifyContent: 'center' },
  item: { position: 'absolute', alignItems: 'center', width: 70 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: COLORS.couponBlue,
  },
  label: { marginTop: 5, textAlign: 'center' },
});
