/*
 * Puts the search input, the day picker, the category tabs and a notice into the collapsing
 * header, with the suggestion overlay drawn after it. Typed text lives in the atoms behind
 * `useTypedText`, and a search takes effect through `commitSearch`, either with a chosen
 * suggestion or with the text alone. The day and the header state come from the caller's `list`,
 * so the controls and the rows share them.
 */
import { closeSearch, commitSearch } from '@tarvo/core/domains/schedules/searchActions';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { CategoryTabBar } from '../CategoryTabBar';
import { CollapsingHeader } from '../CollapsingHeader';
import { DateSelectBar } from '../dateStrip/DateSelectBar';
import { TransportSearchInput } from '../searchInput/TransportSearchInput';
import { SearchOverlay } from '../searchOverlay/SearchOverlay';
import type { ScheduleList } from './useScheduleList';
import { useTypedText } from './useTypedText';

interface TimetableControlsProps {
  type: 'coach' | 'ship';
  list: ScheduleList;
  backgroundHeight?: number;
}

/** The header and the search overlay of a coach or ferry list, which is searched by one text at a time. */
export function TimetableControls({ type, list, backgroundHeight }: TimetableControlsProps) {
  const { t } = useSprintfTranslation();
  const { header } = list;
  const { text, changeText, placeholder, isOverlayShown } = useTypedText(type, header.reset);

  // The suggestion is committed together with its display text, whereas `submit` has only the text
  // to give.
  function choose(item: FlightSuggestion) {
    commitSearch(type, item.display, item);
    header.reset();
  }

  // Closes the search without `keepsKeyboard`, unlike the overlay's own close handler, which asks
  // for the keyboard to stay.
  function submit() {
    commitSearch(type, text);
    header.reset();
    closeSearch(type);
  }

  // Empty text takes the blank branch of `changeText`, which commits an empty search, resets the
  // header and hides the overlay. Only the keyboard is left to be dealt with here.
  function clearAll() {
    changeText('');
    keyboard.dismiss();
  }

  return (
    <>
      <CollapsingHeader header={header} backgroundHeight={backgroundHeight}>
        <TransportSearchInput
          type={type}
          label={placeholder}
          value={text}
          onChangeText={changeText}
          onSubmitEditing={submit}
          onClearAll={clearAll}
        />
        <DateSelectBar
          selectedDate={list.selectedDate}
          setSelectedDate={list.selectDay}
          transportType={type}
        />
        <CategoryTabBar type={type} />
        <Typography variant="small2" style={styles.notice}>
          {t('ferry_list_reference_only_disclaimer')}
        </Typography>
      </CollapsingHeader>
      <SearchOverlay
        type={type}
        visible={isOverlayShown}
        userQuery={text}
        onSelectItem={choose}
        onClose={() => closeSearch(type, { keepsKeyboard: true })}
      />
    </>
  );
}

/**
 * Without pointer events the notice lets touches through to what lies beneath it.
 */
const styles = StyleSheet.create({
  notice: { marginBottom: SPACINGS.c10, textAlign: 'center', pointerEvents: 'none' },
});
