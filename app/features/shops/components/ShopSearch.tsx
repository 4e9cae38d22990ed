/*
 * Lays out the search row: a query field, or a look-alike that only takes a press, with a filter
 * button beside it. In the real field, typed text goes to the shop filter through
 * SearchTextInputField, and this component adds just the ref, the placeholder, the style and the
 * logging of focus. The look-alike hands its press to onClickSearch and leaves the filter alone.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { SearchTextInputField } from './SearchTextInputField';
import { ShopSearchView } from './ShopSearchView';

const FOCUS_DELAY_MS = 650;

interface ShopSearchProps {
  onClickFilter?(): void;
  onClickSearch?(): void;
  /** False draws a look-alike of the field, which only takes a press. */
  canInputSearch?: boolean;
  /**
   * Asks for the keyboard soon after mounting. It has no effect when canInputSearch is false, as
   * there is no field to focus.
   */
  isFocus?: boolean;
  /**
   * Used only in the log entry written when the field gains focus.
   */
  category?: string;
}

export function ShopSearch({
  onClickFilter,
  onClickSearch,
  canInputSearch = true,
  isFocus = false,
  category,
}: ShopSearchProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Stays null while the look-alike is drawn, hence the optional call in the timer.
  const input = useRef<TextInput>(null);

  useEffect(() => {
    if (!isFocus || !canInputSearch) return;
    // The keyboard waits for the screen to slide in.
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    // Unmounting, or a change of either flag, within the 650 ms cancels the pending focus, so the
    // keyboard does not open for a field that is gone.
    return () => clearTimeout(timer);
  }, [isFocus, canInputSearch]);

  return (
    <View style={styles.row}>
      {canInputSearch ? (
        <SearchTextInputField
          ref={input}
          placeholder={t('shop_and_dine_search_placeholder')}
          onFocus={() => logTap('shopListSearchbar', { category })}
          style={styles.field}
        />
      ) : (
        <ShopSearchView onPress={onClickSearch} />
      )}
      <Pressable
        role="button"
        aria-label={t('shop_and_dine_filter_title')}
        onPress={() => onClickFilter?.()}
        style={({ pressed }) => [styles.filter, pressed && styles.pressedFilter]}
        testID={TEST_IDS.shopDinePage.landingPage.FILTER_BUTTON}
      >
        {({ pressed }) => (
          <Picture
            name={pressed ? 'filterPressed/filterPressed' : 'filter/filter'}
            size={24}
            tint={pressed ? COLORS.darkBlue : COLORS.white}
          />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c10,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: 5,
    paddingBottom: SPACINGS.c20,
  },
  field: { flex: 1 },
  filter: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 45,
    borderWidth: 1,
    borderColor: COLORS.white,
  },
  pressedFilter: { backgroundColor: COLORS.white },
});
