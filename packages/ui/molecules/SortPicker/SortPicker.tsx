/*
 * Draws a pill naming the current sort order and a menu that opens from it. The caller owns both
 * the visibility and the choice; the picker keeps only the pill's size and the direction to open
 * in. A press on the closed pill measures the room below before asking the caller to open. A
 * choice from the wheel or the list comes back as an index, which `choose` turns into an option
 * and reports.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { WheelPicker } from '@tarvo/platform/wheelPicker';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Picture } from '../../atoms/Picture';
import { Typography } from '../../atoms/Typography';
import { useLayout } from '../../hooks/useLayout';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { tabBarHeightAtom } from '../TabBar/tabBarHeightAtom';
import { SortList, type SortOption } from './SortList';
import { SortMenuFrame } from './SortMenuFrame';

const PILL_HEIGHT = 30;
/**
 * The exact height of the wheel, and so also the distance by which the menu is raised when it
 * opens upward. The list takes its height from its rows.
 */
const MENU_HEIGHT = 200;
/**
 * The menu plus 10 to spare.
 */
const ROOM_TO_OPEN_DOWNWARD = MENU_HEIGHT + 10;

interface SortPickerProps<Option extends SortOption> {
  options: readonly Option[];
  isVisible: boolean;
  toggleDropdown(): void;
  selectedValue?: Option | null;
  /**
   * Called before `setOfferPickerVisible`, so the choice is known by the time the menu is asked to
   * close.
   */
  onValueChange(option: Option): void;
  /** Called with false after a choice. Closing the menu is up to the caller. */
  setOfferPickerVisible?(isVisible: boolean): void;
  dropDownArrowAnimatable?: boolean;
  /**
   * The label gets 10 less than this, so 120 limits it to 110. Zero or undefined sets no limit.
   */
  maxTextWidth?: number;
  /** On iOS: the wheel rather than the list. */
  isScrollable?: boolean;
  textStyle?: StyleProp<TextStyle>;
  dropdownStyle?: StyleProp<ViewStyle>;
  /**
   * Gives the picker at least half its parent's width, so short labels do not shrink it below
   * that.
   */
  isToggleButtonWidthStable?: boolean;
}

export function SortPicker<Option extends SortOption>({
  options,
  isVisible,
  toggleDropdown,
  selectedValue,
  onValueChange,
  setOfferPickerVisible,
  dropDownArrowAnimatable = true,
  maxTextWidth,
  isScrollable = true,
  textStyle,
  dropdownStyle,
  isToggleButtonWidthStable = false,
}: SortPickerProps<Option>) {
  const { t } = useSprintfTranslation();
  const screenSize = useWindowDimensions();
  const tabBarHeight = useAtomValue(tabBarHeightAtom);
  const pill = useRef<View>(null);
  const [pillLayout, onPillLayout] = useLayout();
  const [isUpward, setIsUpward] = useState(false);

  // Closing needs no measuring, so it goes straight to the caller. Opening waits for the
  // measurement, which arrives in a callback, so that the direction is set before the menu
  // appears.
  function toggle() {
    if (isVisible) return toggleDropdown();
    pill.current?.measureInWindow((_left, top, _width, height) => {
      // On a screen 800 high with a tab bar of 80, a pill 30 high at 500 leaves 190, less than
      // 210, so the menu goes up. At 400 it leaves 290 and goes down. The result is applied on iOS
      // only; elsewhere the menu opens downward.
      setIsUpward(screenSize.height - tabBarHeight - top - height < ROOM_TO_OPEN_DOWNWARD);
      toggleDropdown();
    });
  }

  function choose(index: number) {
    const option = options[index];
    // The menu stays mounted while it fades out, so a late press can still arrive and must not
    // change the choice. An index with no option is ignored too.
    if (!isVisible || !option) return;
    onValueChange(option);
    setOfferPickerVisible?.(false);
  }

  return (
    <View
      style={[styles.picker, isToggleButtonWidthStable && styles.halfWide]}
      testID={TEST_IDS.redeemPage.landingPage.SORT_PICKER}
    >
      <Pressable
        ref={pill}
        role="button"
        aria-expanded={isVisible}
        onLayout={onPillLayout}
        onPress={toggle}
        style={styles.pill}
      >
        <Typography
          variant="chips1"
          numberOfLines={1}
          style={[styles.label, maxTextWidth ? { maxWidth: maxTextWidth - 10 } : null, textStyle]}
        >
          {selectedValue?.label || t('coupon_sorted_by')}
        </Typography>
        <Picture name="ic_arrow/ic_arrow" style={isVisible && dropDownArrowAnimatable && styles.upsideDown} />
      </Pressable>
      <SortMenuFrame
        isVisible={isVisible}
        style={[{ top: isUpward && isIOS() ? -MENU_HEIGHT : PILL_HEIGHT }, dropdownStyle]}
      >
        {isScrollable && isIOS() ? (
          <WheelPicker
            options={options}
            selectedValue={selectedValue?.value}
            onSelect={choose}
            aria-label={t('coupon_sorted_by')}
            style={{ width: screenSize.width, height: MENU_HEIGHT }}
          />
        ) : (
          <SortList options={options} width={pillLayout?.width ?? 0} onSelect={choose} />
        )}
      </SortMenuFrame>
    </View>
  );
}

/**
 * The picker's `zIndex` lifts the open menu over siblings drawn later, since the menu reaches
 * beyond the picker's own bounds.
 */
const styles = StyleSheet.create({
  picker: { zIndex: 1, minWidth: 80 },
  halfWide: { minWidth: '50%' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACINGS.c08,
    height: PILL_HEIGHT,
    paddingHorizontal: SPACINGS.c10,
    borderWidth: 1,
    borderColor: COLORS.darkBlue,
    borderRadius: 30,
    backgroundColor: COLORS.white,
  },
  label: { flexShrink: 1, lineHeight: 15 },
  upsideDown: { transform: [{ rotate: '180deg' }] },
});
