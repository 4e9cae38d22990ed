/*
 * Renders one tab of the bar in either of two shapes: a plain icon with a caption, or a round logo
 * that rises above the row. Both share one set of accessibility and press props, so they act alike
 * to screen readers and tests. Whether the tab is active comes from the parent; the button holds
 * no state.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { GrayscaleOnConfig } from '@tarvo/ui/atoms/GrayscaleOnConfig';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { StyleSheet, View } from 'react-native';
import type { TabEntry } from './bottomTabScreens';

const LOGO_SIZE = 65;
const RIPPLE = { radius: 20, color: COLORS.black20, borderless: true };
/**
 * Extends the touch area 20 points above and below the small icon and caption.
 */
const TOUCH_MARGIN = { top: 20, bottom: 20 };

interface CurvedTabBarButtonProps {
  tab: TabEntry;
  active: boolean;
  onPress(): void;
}

export function CurvedTabBarButton({ tab, active, onPress }: CurvedTabBarButtonProps) {
  const { t } = useSprintfTranslation();
  const label = t(tab.label);
  const icon = active ? tab.focusedIcon : tab.icon;
  // The label is given as `aria-label` because the floating logo has no text, and the caption of
  // the others is in capitals. `as const` keeps `role` the literal 'tab' rather than a plain
  // string.
  const control = {
    role: 'tab',
    isActiveOpacityDisabled: true,
    'aria-label': label,
    'aria-selected': active,
    testID: tab.testID,
    onPress,
  } as const;

  // The slot keeps 65 points of width free in the row, as the logo is positioned absolutely and
  // takes up none. With `top: -40`, 40 of its 65 points stand above the slot and 25 reach into it.
  if (tab.isFloating) {
    return (
      <View style={styles.centreSlot}>
        <Touchable {...control} style={styles.logo}>
          <GrayscaleOnConfig isMonotoneSwitchEnable>
            <Picture name={icon} size={LOGO_SIZE} />
          </GrayscaleOnConfig>
        </Touchable>
      </View>
    );
  }
  return (
    <Touchable {...control} style={styles.tab} hitSlop={TOUCH_MARGIN} android_ripple={RIPPLE}>
      <Picture name={icon} size={22} />
      <Typography variant="tiny1" style={[styles.label, active && styles.activeLabel]}>
        {label.toUpperCase()}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  centreSlot: { width: LOGO_SIZE },
  logo: {
    position: 'absolute',
    top: -40,
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    borderRadius: LOGO_SIZE / 2,
    overflow: 'hidden',
    boxShadow: shadow({ offset: [2, 0], radius: 1.92 }),
  },
  tab: { flex: 1, alignItems: 'center' },
  label: { marginTop: 4, textAlign: 'center', color: COLORS.darkGray },
  activeLabel: { color: COLORS.darkBlue },
});
