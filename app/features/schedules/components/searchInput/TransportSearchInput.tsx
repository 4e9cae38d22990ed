/*
 * Renders the search bar: chips and a text input in one horizontally scrolling row, with an icon
 * or clear button at the end. The parent owns text and chips and is told of changes through
 * callbacks, while the active and submitted flags are written to the atoms of the transport type.
 * Backspaces go through `useBackspaceRemoval`, which separates deleting the last letter from
 * deleting a chip.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtom, useSetAtom } from 'jotai';
import { type Ref, useRef } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { SearchInputAccessory } from './SearchInputAccessory';
import { SuggestionChip } from './SuggestionChip';
import { fitPlaceholder } from './searchInputTexts';
import { useBackspaceRemoval } from './useBackspaceRemoval';

interface TransportSearchInputProps {
  ref?: Ref<TextInput>;
  type: TransportType;
  /** The placeholder. */
  label: string;
  value: string;
  /**
   * The order matters: the last entry is the one a backspace removes.
   */
  selectedSuggestions?: readonly FlightSuggestion[];
  onChangeText(text: string): void;
  onSubmitEditing(): void;
  onClearAll(): void;
  onRemoveSuggestion?(chip: FlightSuggestion): void;
  onFocus?(): void;
}

const BAR_HEIGHT = 48;
/** The width of a text is only estimated. */
const PLACEHOLDER_SLACK = 15;

/** A search bar in which the choices made so far stand as chips before the text. */
export function TransportSearchInput({ ref, ...props }: TransportSearchInputProps) {
  const { type, label, value, selectedSuggestions: chips = [], onRemoveSuggestion } = props;
  const { isSearchActiveAtom, isSubmittedAtom } = getTransportFilterAtoms(type);
  const [isSearchActive, setSearchActive] = useAtom(isSearchActiveAtom);
  const setSubmitted = useSetAtom(isSubmittedAtom);
  const logTap = useLogTap();
  const [box, onLayout] = useLayout();
  const backspace = useBackspaceRemoval();
  const chipRow = useRef<ScrollView>(null);
  // Starts at the number of chips given at first, so those do not cause a scroll.
  const knownChipCount = useRef(chips.length);
  const lastChip = chips.at(-1);
  // The measured box is that of the text input, not of the bar. A width of 215 leaves 200 for the
  // text, and until the first layout the label is used whole.
  const placeholder = box?.width ? fitPlaceholder(label, box.width - PLACEHOLDER_SLACK) : label;

  // Waits for the next frame, since the change that calls for the scroll may not be laid out yet.
  function scrollTagsToEnd() {
    requestAnimationFrame(() => chipRow.current?.scrollToEnd());
  }

  // Runs whenever the row's content changes size, which a removed chip causes too. Comparing with
  // the last count keeps the row in place unless a chip was added.
  function revealNewChip() {
    if (chips.length > knownChipCount.current) scrollTagsToEnd();
    knownChipCount.current = chips.length;
  }

  function handleChangeText(text: string) {
    setSearchActive(true);
    setSubmitted(false);
    // `value` is still the text before this change, so the condition holds only when the input
    // goes from filled to empty. The moment is noted before the parent hears of the change, so a
    // backspace event that arrives afterwards is recognised as the one that emptied it.
    if (value && !text) {
      backspace.noteEmptied();
      if (value !== label) logTap(`${type}SearchCancel`);
    }
    // A value equal to the label is treated as the placeholder: clearing it logs no cancel, and
    // the parent receives an empty text.
    props.onChangeText(value === label ? '' : text);
    if (lastChip) scrollTagsToEnd();
  }

  function handleKeyPress(key: string) {
    // With text present the key merely edits it. Otherwise the chip is fixed at the time of the
    // press and removed after the delay, unless a submit or another backspace comes first.
    if (key === 'Backspace' && !value && lastChip) backspace.schedule(() => onRemoveSuggestion?.(lastChip));
  }

  function handleSubmit() {
    // Comes first, because a removal still pending would otherwise take a chip out of the search
    // being submitted.
    backspace.cancel();
    props.onSubmitEditing();
  }

  // Focus alone marks the search as active, before anything is typed. Blur takes the mark away
  // again.
  function handleFocus() {
    logTap(`${type}Search`);
    setSearchActive(true);
    props.onFocus?.();
  }

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={chipRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={chips.length > 0}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={styles.row}
        onContentSizeChange={revealNewChip}
      >
        {chips.map((chip) => (
          <SuggestionChip key={chip.id} chip={chip} onRemove={() => onRemoveSuggestion?.(chip)} />
        ))}
        <TextInput
          ref={ref}
          value={value}
          aria-label={label}
          placeholder={lastChip ? undefined : placeholder}
          placeholderTextColor={COLORS.darkGray}
          allowFontScaling={false}
          autoCorrect={false}
          enterKeyHint="search"
          submitBehavior="submit"
          // A browser knows only this older name for it.
          blurOnSubmit={false}
          onChangeText={handleChangeText}
          onKeyPress={(event) => handleKeyPress(event.nativeEvent.key)}
          onSubmitEditing={handleSubmit}
          onFocus={handleFocus}
          onBlur={() => setSearchActive(false)}
          onLayout={onLayout}
          style={styles.input}
          testID={TEST_IDS.transportListViewPage.listingPage.TRANSPORT_SEARCH_INPUT}
        />
      </ScrollView>
      <SearchInputAccessory
        hasContent={Boolean(value || lastChip)}
        isSearchActive={isSearchActive}
        onClearAll={props.onClearAll}
      />
    </View>
  );
}

/**
 * The input starts from a width of 60 and grows into the free room of the row, so it keeps a
 * usable width when chips fill the bar and the row begins to scroll.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: BAR_HEIGHT,
    margin: 14,
    paddingLeft: SPACINGS.c16,
    paddingRight: SPACINGS.c10,
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: COLORS.white,
  },
  row: { flexGrow: 1, alignItems: 'center' },
  input: {
    flexGrow: 1,
    width: 60,
    height: BAR_HEIGHT,
    padding: 0,
    fontSize: 14,
    color: COLORS.softBlack,
    textAlignVertical: 'center',
    includeFontPadding: false,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
