/*
 * Shows a flight date in a read-only field and lets the user change it through the platform's date
 * picker. On iOS the calendar button opens a modal rendered here, controlled by isPicking;
 * elsewhere it opens a dialog that resolves with the chosen day. Both paths end in accept, which
 * passes a day on to the parent, and the new date appears once the parent sends it back as value.
 */
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { isIOS } from '@tarvo/core/device/platform';
import type { FlightFieldName } from '@tarvo/core/domains/parking/detailsForm';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import { dateTimeDialogs } from '@tarvo/platform/dateTimePicker';
import type { PickerRequest } from '@tarvo/platform/dateTimePicker/types';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateTimePickerModal } from '../../../components/DateTimePickerModal';

const { button } = TEST_IDS.parkingBookPersonalDetailPage.form;
/**
 * Keyed by flight field name, so the departure and arrival fields on the same form get different
 * test IDs.
 */
const BUTTON_IDS = {
  departureFlight: button.DEPARTURE_FLIGHT_DATE,
  arrivalFlight: button.ARRIVAL_FLIGHT_DATE,
};

/**
 * Inherits the picker's own settings, including the current value, so the parent sets them
 * directly on the field.
 */
interface FlightDateFieldProps extends PickerRequest {
  name: FlightFieldName;
  flightTitle: string;
  onChange(day: string): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Whatever isn't named here is gathered into request and goes unchanged to either picker, so both
 * work with the same settings.
 */
export function FlightDateField({ name, flightTitle, onChange, style, ...request }: FlightDateFieldProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const [isPicking, setIsPicking] = useState(false);
  const placeholder = t('parking_personal_details_date_of_flight');

  // A missing day means nothing was picked, so the parent isn't told and the old date stays.
  // Resetting isPicking closes the iOS modal and changes nothing on the dialog path, where it is
  // already false.
  function accept(day?: string) {
    setIsPicking(false);
    if (day) onChange(day);
  }

  // Typing is disabled and the clear button hidden, so the date can change only through the
  // picker. A rejected dialog is logged and leaves the value as it was, and dismissing the iOS
  // modal closes it without calling onChange.
  return (
    <View style={style}>
      <TextInputField
        editable={false}
        isClearable={false}
        placeholder={placeholder}
        value={convertTimestampToLocaleDate(request.value, language)}
        textInputStyle={styles.date}
        suffixElement={
          <IconButton
            source="Booking/calendar_blue/Calendar_Icon"
            size={30}
            aria-label={`${flightTitle}, ${placeholder}`}
            onPress={() =>
              isIOS() ? setIsPicking(true) : dateTimeDialogs.pickDay(request).then(accept).catch(logError)
            }
            testID={BUTTON_IDS[name]}
          />
        }
      />
      {isIOS() && (
        <DateTimePickerModal
          visible={isPicking}
          dateTimePickerProps={request}
          onConfirm={accept}
          onDismiss={() => setIsPicking(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ date: { color: COLORS.softGray } });
