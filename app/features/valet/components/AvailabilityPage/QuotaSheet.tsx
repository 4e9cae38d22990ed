/*
 * Shows the hours of one day for either drop-off or pick-up in a bottom sheet. The shortage passed
 * in decides the message and the starting side and day; after that, both are local state. On each
 * render the slots and the permitted arrows are worked out from the list, the day and the side, so
 * a change to the state is all it takes to update the grid.
 */
import { shiftDay } from '@tarvo/core/dates/arithmetic';
import { formatDate } from '@tarvo/core/dates/homeTexts';
import { formatModalDisplayDateTime } from '@tarvo/core/dates/platformTexts';
import { getSelectedDateTimeslots } from '@tarvo/core/domains/valet/valetQuota';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { TimeSlotGridView, TimeSlotLegend } from './TimeSlotGridView';
import type { Shortage } from './useAvailabilityCheck';

/**
 * Keyed by the side that is full, as the availability check reports it.
 */
const MESSAGES = {
  BOTH: 'valet_parking_check_availability_drop_off_pick_up_full_quota',
  DROP_OFF: 'valet_parking_check_availability_drop_off_full_quota',
  PICK_UP: 'valet_parking_check_availability_pick_up_full_quota',
} as const;

/**
 * Keyed by the side being viewed, which has its own vocabulary: ENTRY stands for drop-off and EXIT
 * for pick-up.
 */
const SIDE_TITLES = {
  ENTRY: 'valet_parking_check_availability_drop_off_button_title',
  EXIT: 'valet_parking_check_availability_pick_up_button_title',
} as const;

const SIDES = ['ENTRY', 'EXIT'] as const;
/**
 * Used for both the snap point, here "90%", and the content's pixel height, so that the two agree.
 * On a window 800 high the content gets 720.
 */
const HEIGHT_SHARE = 0.9;
const SNAP_POINTS = [`${HEIGHT_SHARE * 100}%`];
const ARROW_SIZE = 24;

/** Which hours are free. For reading only: the driver goes back to the pickers. */
export function QuotaSheet({
  list,
  fullSide,
  stay,
  isOpen,
  onClose,
}: Shortage & { isOpen: boolean; onClose(): void }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { height } = useWindowDimensions();
  // Read on the first render only; a different shortage takes effect because the parent remounts
  // the sheet with a new key. PICK_UP starts on EXIT, while DROP_OFF and BOTH start on ENTRY.
  const [side, setSide] = useState<(typeof SIDES)[number]>(fullSide === 'PICK_UP' ? 'EXIT' : 'ENTRY');
  // Follows the same choice as the side: the exit date for PICK_UP, otherwise the entry date. It
  // is kept as formatted text, the form that the slot lookup and shiftDay are given.
  const [day, setDay] = useState(formatDate(fullSide === 'PICK_UP' ? stay.exitDate : stay.entryDate));
  // Nothing here is stored, so the slots cannot fall out of step with the day and side. The two
  // flags are the limits on paging, since setDay itself checks no range.
  const { timeslots, canGoPrevious, canGoNext } = getSelectedDateTimeslots(list, day, side);

  // The box is drawn even when the button is hidden. It keeps its fixed size, so the date between
  // the arrows does not jump at either end of the range. The days argument is -1 for back and 1
  // for forward.
  const arrow = (isShown: boolean, days: number, source: ImageKey, label: TranslationKey) => (
    <View style={styles.arrow}>
      {isShown && (
        <IconButton
          source={source}
          size={ARROW_SIZE}
          tintColor={COLORS.white}
          aria-label={t(label)}
          onPress={() => setDay(shiftDay(day, days))}
        />
      )}
    </View>
  );

  // The side buttons appear only when both sides are full; otherwise a plain title names the one
  // side. Switching sides keeps the day on view.
  return (
    <CustomBottomSheetModal
      visible={isOpen}
      onDismiss={onClose}
      snapPoints={SNAP_POINTS}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      bottomSheetViewStyle={[styles.sheet, { height: height * HEIGHT_SHARE }]}
      title={t('valet_parking_check_availability_title')}
      message={t(MESSAGES[fullSide])}
      buttons={[{ children: t('close_button'), onPress: onClose }]}
    >
      <View style={styles.row}>
        {fullSide === 'BOTH' ? (
          SIDES.map((choice) => (
            <PillButton
              key={choice}
              variant={choice === side ? 'primaryYellow' : 'primaryWhite'}
              textVariant="button1"
              role="radio"
              aria-checked={choice === side}
              onPress={() => setSide(choice)}
              style={styles.side}
            >
              {t(SIDE_TITLES[choice])}
            </PillButton>
          ))
        ) : (
          <Typography variant="header9Yellow">{t(SIDE_TITLES[side])}</Typography>
        )}
      </View>
      <View style={styles.row}>
        {arrow(
          canGoPrevious,
          -1,
          'Valet_Parking/icLeft/Left_20_Copy',
          'valet_parking_check_availability_previous_day_label',
        )}
        <Typography variant="header9White">{formatModalDisplayDateTime(day, language)}</Typography>
        {arrow(
          canGoNext,
          1,
          'Valet_Parking/icRight/Right_20_Copy_2',
          'valet_parking_check_availability_next_day_label',
        )}
      </View>
      <ScrollView tabIndex={0} style={styles.hours}>
        <TimeSlotGridView timeslots={timeslots} />
      </ScrollView>
      <TimeSlotLegend />
    </CustomBottomSheetModal>
  );
}

/**
 * The hours take the height left by the rows and the legend, which works because the sheet is
 * given a definite height.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: SPACINGS.c24, paddingBottom: SPACINGS.c40 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACINGS.c16 },
  side: { flex: 1 },
  arrow: { width: ARROW_SIZE, height: ARROW_SIZE },
  hours: { flex: 1 },
});
