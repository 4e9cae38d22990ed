/*
 * Provides the two halves of the arrival date input: the field in the form and the spinner for
 * iOS. Both read and write the same form state, and the screen holds the open flag they share. A
 * press on the field reports focus to the screen, which opens the spinner on iOS; on other
 * platforms the field opens a day dialog itself.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { DateTimeSpinner, dateTimeDialogs } from '@tarvo/platform/dateTimePicker';
import { keyboard } from '@tarvo/platform/keyboard';
import { ExpandableView } from '@tarvo/ui/atoms/ExpandableView';
import { TextInputClearButton } from '@tarvo/ui/atoms/TextInputClearButton';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldFocusHandler } from '../../../booking/components/FormInput';
import type { ValetFormState } from './useValetForm';

const { button } = TEST_IDS.valetParkingBookPersonalDetailPage.form;
/**
 * Milliseconds the spinner takes to unfold or fold.
 */
const SPINNER_FOLD_MS = 150;

interface ArrivalProps {
  /**
   * Both halves must get the same form, or the field would not show the day picked in the spinner.
   */
  form: ValetFormState;
  isSpinnerOpen: boolean;
}

export function ArrivalDateField({
  form,
  isSpinnerOpen,
  onFieldFocus,
}: ArrivalProps & { onFieldFocus: FieldFocusHandler }) {
  const { t } = useSprintfTranslation();
  const container = useRef<View>(null);
  // The displayed text, apart from `form.arrival`, which the pickers take as their value. When it
  // is empty, the row gets a red border and the clear button is hidden.
  const text = form.values.arrivalDate;

  function pick() {
    // The field is a button and not a text input, so a keyboard left open by another field has to
    // be dismissed here.
    keyboard.dismiss();
    onFieldFocus('arrivalDate', container);
    // On iOS the focus report above has already opened the spinner, and a dialog would be a second
    // picker.
    if (isIOS()) return;
    // A dialog that ends without a day leaves the form unchanged. `form.arrivalBounds` limits the
    // choice here just as it does in the spinner.
    dateTimeDialogs
      .pickDay({ value: form.arrival, ...form.arrivalBounds })
      .then((day) => day && form.pickArrival(day))
      .catch(logError);
  }

  return (
    // A touch that ends anywhere else on the form closes the spinner.
    <View ref={container} onTouchEnd={(event) => event.stopPropagation()}>
      <Typography variant="button2">{t('valet_parking_arrival_date')}</Typography>
      <View style={[styles.row, !text && styles.invalid]}>
        <Touchable
          aria-label={`${t('valet_parking_arrival_date')} ${text}`}
          onPress={pick}
          style={styles.date}
          testID={button.ARRIVAL_FLIGHT_DATE}
        >
          <Typography variant="body6">{text}</Typography>
        </Touchable>
        {isSpinnerOpen && !!text && (
          <TextInputClearButton onPress={form.handleInputClear} buttonStyle={styles.clear} />
        )}
      </View>
    </View>
  );
}

/**
 * Stays mounted while folded, so `isExpanded` can animate both ways. Each change goes into the
 * form at once, with no confirming step.
 */
export function ArrivalDateSpinner({ form, isSpinnerOpen }: ArrivalProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  return (
    <ExpandableView isExpanded={isSpinnerOpen} animationDuration={SPINNER_FOLD_MS}>
      <DateTimeSpinner
        mode="date"
        {...form.arrivalBounds}
        value={form.arrival}
        locale={language}
        label={t('valet_parking_arrival_date')}
        onChange={form.pickArrival}
        testID={button.ARRIVAL_FLIGHT_DATE_PICKER}
      />
    </ExpandableView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: COLORS.darkGray,
  },
  clear: { top: SPACINGS.c10 },
  invalid: { borderBottomColor: COLORS.red },
  date: { flex: 1, minHeight: SPACINGS.c40, justifyContent: 'center' },
});
