/*
 * Joins the flight list's controls: search field, buttons, date strip, tabs, promo banner and the
 * sticky date of the group in view. The list object brings the header, the layout and the selected
 * day, while tab and search value come from the flight atoms. Typing goes through one hook and the
 * chips, suggestions and recent searches through another, and both are given the header's reset.
 * The search overlay and the reminder are rendered after the collapsing header, outside it.
 */
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { removeChip } from '@tarvo/core/domains/schedules/flights/search/chipActions';
import { promoAirportOf } from '@tarvo/core/domains/schedules/flights/search/promoAirport';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { isArrivalsTab } from '@tarvo/core/domains/schedules/narrowItems';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useFlightSearch } from '../../hooks/useFlightSearch';
import { CategoryTabBar } from '../CategoryTabBar';
import { CollapsingHeader } from '../CollapsingHeader';
import { DateSelectBar } from '../dateStrip/DateSelectBar';
import { FlightPromoBanner } from '../FlightPromoBanner';
import { LIST_SIDE_MARGIN } from '../listMeasures';
import { TransportSearchInput } from '../searchInput/TransportSearchInput';
import { SearchOverlay } from '../searchOverlay/SearchOverlay';
import { DateGroupHeader } from './DateGroupHeader';
import { type FlightButtonOptions, FlightSearchButtons } from './FlightSearchButtons';
import type { ScheduleList } from './useScheduleList';
import { useTypedText } from './useTypedText';

interface FlightListControlsProps extends FlightButtonOptions {
  /**
   * Its `selectDay` is handed to the date strip, which calls it for presses and also by itself,
   * when it starts on today or midnight passes.
   */
  list: ScheduleList;
  backgroundHeight?: number;
  showCount: boolean;
}

/**
 * Taken once for the module, since this component serves flights alone.
 */
const { selectedTabAtom, searchValueAtom } = getTransportFilterAtoms('flight');

/** The header and the search overlay of the flight list. */
export function FlightListControls({
  list,
  backgroundHeight,
  showCount,
  ...buttons
}: FlightListControlsProps) {
  const { t } = useSprintfTranslation();
  // While `suspended` is set, the sticky date stays mounted but is invisible and hidden from
  // screen readers, so its space in the header is kept. The same flag goes to the search buttons,
  // after the host's options, so the list's value wins.
  const { header, suspended, layout } = list;
  const input = useRef<TextInput>(null);
  const { text, changeText, placeholder, setOverlayShown } = useTypedText('flight', header.reset);
  // The field is looked up when focus is asked for, not at render, because the ref is still empty
  // during the first render.
  const search = useFlightSearch(() => input.current?.focus(), header.reset);
  const selectedTab = useAtomValue(selectedTabAtom);
  // The banner goes by this value, while the field and the overlay use the typed `text`. The
  // default banner needs both no chips and an empty search value, so a single chip is enough to
  // turn it off.
  const searchValue = useAtomValue(searchValueAtom);
  // Lets the banner's airport be worked out from the selected chips.
  const { idMap } = useAtomValue(flightsAtom);

  // Runs when the field gains focus. The header is reset before the overlay is shown.
  function openOverlay() {
    header.reset();
    setOverlayShown(true);
  }

  return (
    <>
      <CollapsingHeader header={header} backgroundHeight={backgroundHeight}>
        <View style={styles.searchRow}>
          <View style={styles.input}>
            <TransportSearchInput
              ref={input}
              type="flight"
              label={placeholder}
              value={text}
              selectedSuggestions={search.chips}
              onChangeText={changeText}
              onSubmitEditing={search.submit}
              onRemoveSuggestion={removeChip}
              onClearAll={search.clearAll}
              onFocus={openOverlay}
            />
          </View>
          <FlightSearchButtons {...buttons} suspended={suspended} />
        </View>
        <DateSelectBar
          selectedDate={list.selectedDate}
          setSelectedDate={list.selectDay}
          transportType="flight"
        />
        <CategoryTabBar type="flight" />
        <FlightPromoBanner
          selectedSuggestionAirportIATA={promoAirportOf(search.chips, idMap)}
          searchValue={searchValue}
          arrival={isArrivalsTab(selectedTab)}
          showDefaultBanner={search.chips.length === 0 && !searchValue}
        />
        {layout.stickyGroup && (
          <View aria-hidden={suspended} style={[styles.stickyDate, suspended && styles.unseen]}>
            <DateGroupHeader
              date={layout.stickyGroup.date}
              count={layout.stickyGroup.count}
              showCount={showCount}
            />
          </View>
        )}
      </CollapsingHeader>
      <SearchOverlay
        type="flight"
        visible={search.isOverlayVisible}
        userQuery={text}
        recentSearches={search.recentSearches}
        onSelectItem={(item) => search.choose(item)}
        onSelectRecentSearch={search.chooseRecent}
        onRemoveRecentSearch={search.removeRecentSearch}
      />
      <Announcement
        visible={search.isReminderShown}
        isExclamationMarkVisible={false}
        isVerticalLineVisible={false}
        hasUnderline={false}
        style={styles.overDates}
        containerStyle={styles.reminder}
      >
        {t('flight_filter_one_time_range_reminder_message')}
      </Announcement>
    </>
  );
}

/**
 * The reminder is positioned absolutely, so it lies over the controls and does not push them down
 * when it appears. The sticky date's wrapper takes no touches itself, which lets a drag there
 * reach what lies beneath.
 */
const styles = StyleSheet.create({
  searchRow: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1 },
  stickyDate: { marginHorizontal: LIST_SIDE_MARGIN, pointerEvents: 'box-none' },
  unseen: { opacity: 0 },
  overDates: { position: 'absolute', top: 76, right: 0, left: 0 },
  reminder: { paddingHorizontal: LIST_SIDE_MARGIN },
});
