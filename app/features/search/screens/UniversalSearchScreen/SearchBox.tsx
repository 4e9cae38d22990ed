/*
 * Draws the search field and, where scanning is offered, a button that opens the boarding pass
 * scanner. The text belongs to the parent: typing goes out through onChangeText and comes back as
 * text, while the keyboard's search key calls onSubmit. When the screen gains focus, the field
 * takes the keyboard after a delay.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { flightSourceAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { FLIGHT_DATA_SOURCE } from '@tarvo/core/domains/flights/flightStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { useAtomValue } from 'jotai';
import { useCallback, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { logSearchAction } from './logSearchAction';

const IDS = TEST_IDS.universalSearchPage;
/**
 * Sets the input's height, and half of it, 22, is the box's corner radius, which gives the box
 * round ends. Change both through this constant.
 */
const HEIGHT = 44;

/** The keyboard waits until the screen has slid in. */
const FOCUS_DELAY_MS = 650;

interface SearchBoxProps {
  text: string;
  onChangeText(text: string): void;
  /**
   * Gets no text, so the parent must already hold the latest value from onChangeText.
   */
  onSubmit(): void;
}

export function SearchBox({ text, onChangeText, onSubmit }: SearchBoxProps) {
  const { t } = useSprintfTranslation();
  const input = useRef<TextInput>(null);
  // The scanner is offered for every flight source but VOTA; the atom makes the button come or go
  // when the source changes.
  const canScan = useAtomValue(flightSourceAtom) !== FLIGHT_DATA_SOURCE.VOTA;

  // Runs on each focus, not only on mount, so coming back from another screen focuses the field
  // again. The empty dependency list keeps the callback stable; a new one per render would restart
  // the timer with each typed character.
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
      // Leaving within the 650 ms cancels the timer, so the field doesn't take the keyboard once
      // the screen has lost focus.
      return () => clearTimeout(timer);
    }, []),
  );

  return (
    <View style={styles.box}>
      <Picture name="icSearch/icSearch" size={28} />
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={t('universal_search_placeholder')}
        placeholder={t('universal_search_placeholder')}
        placeholderTextColor={COLORS.darkGray}
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={onSubmit}
        enterKeyHint="search"
        autoCorrect={false}
        allowFontScaling={false}
        style={styles.input}
        testID={IDS.SEARCH_INPUT}
      />
      {canScan && <ScanButton />}
    </View>
  );
}

function ScanButton() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  function openScanner() {
    logSearchAction('Pressed scan button');
    logTap('universalSearchScanTap');
    navigation.navigate('FlightScanScreen');
  }

  return (
    <View style={styles.scan}>
      <IconButton
        source="icBoardingPassScanner/icBoardingPassScanner"
        size={24}
        tintColor={COLORS.darkBlue}
        aria-label={t('flight_list_scan_button')}
        onPress={openScanner}
        testID={IDS.SCAN_BUTTON}
      />
    </View>
  );
}

/**
 * minWidth 0 lets the input shrink to leave room for the scan button, and the zero outline width
 * hides the focus ring a browser would draw inside the rounded box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c04,
    marginTop: SPACINGS.c08,
    marginHorizontal: SPACINGS.c16,
    paddingLeft: SPACINGS.c10,
    paddingRight: SPACINGS.c16,
    borderRadius: HEIGHT / 2,
    backgroundColor: COLORS.white,
  },
  input: {
    ...TEXT_STYLES.universalSearchInput,
    flex: 1,
    minWidth: 0,
    height: HEIGHT,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  scan: { paddingLeft: SPACINGS.c12, borderLeftWidth: 1, borderLeftColor: COLORS.separatorGray },
});
