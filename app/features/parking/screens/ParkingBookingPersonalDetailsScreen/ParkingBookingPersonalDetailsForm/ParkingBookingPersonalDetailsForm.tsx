/*
 * Draws the details form as a column of inputs and holds no state itself. useDetailsForm owns the
 * values: an edit or a blur goes through its setters, and the new values come back on the next
 * render. The plate, email and contact inputs are bound with an error and a lock, while the two
 * flight rows pair a plain number input with a date field. The entry method and the consents are
 * left to their own blocks, which work on the same form object.
 */
import {
  type FlightFieldName,
  type FormFieldName,
  flightDateBounds,
  shownErrorOf,
} from '@tarvo/core/domains/parking/detailsForm';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type FieldFocusHandler, FormInput } from '../../../../booking/components/FormInput';
import { EMAIL_INPUT, MAX_PHONE_LENGTH, plateInput } from '../../../../booking/components/inputKinds';
import { ConsentsBlock } from './ConsentsBlock';
import { EntryMethodBlock } from './EntryMethodBlock';
import { FlightDateField } from './FlightDateField';
import { type DetailsFormOptions, useDetailsForm } from './useDetailsForm';

const IDS = TEST_IDS.parkingBookPersonalDetailPage.form.textInput;

/**
 * Children are left out because the form fills its own View. Other view props pass through to that
 * View.
 */
interface FormProps extends DetailsFormOptions, Omit<ViewProps, 'children'> {
  onTextInputFieldFocus?: FieldFocusHandler;
}

export function ParkingBookingPersonalDetailsForm({
  originalParkingBooking,
  entryDate,
  exitDate,
  canEdit,
  onChange,
  onTextInputFieldFocus,
  style,
  ...viewProps
}: FormProps) {
  const { t } = useSprintfTranslation();
  const form = useDetailsForm({ originalParkingBooking, entryDate, exitDate, canEdit, onChange });
  // With canEdit false the contact number is the one input here that still takes text.
  const inputInCurrentFormFieldsEditable = (name: FormFieldName) => canEdit || name === 'localContactNumber';

  // Ties an input to one field by name. Leaving the input marks the field dirty through a partial
  // change, so its text is kept. The flight numbers use this binding directly and so get neither
  // an error text nor a lock from here.
  const bind = (name: FormFieldName) => ({
    name,
    value: form.formValues[name]?.value,
    onChangeText: (text: string) => form.handleFormFieldTextChange(name, text),
    onBlur: () => form.changeField(name, { isDirty: true }),
    onFieldFocus: onTextInputFieldFocus,
  });

  // Adds the error and the lock to the plain binding. When shownErrorOf finds nothing, its falsy
  // result is passed on and t is not called. A locked input also loses its clear button, since
  // clearing would be an edit, and takes the dark grey text colour.
  function bindChecked(name: FormFieldName) {
    const error = shownErrorOf(name, form.formValues);
    const editable = inputInCurrentFormFieldsEditable(name);
    return {
      ...bind(name),
      error: error && t(error),
      editable,
      isClearable: editable,
      textInputStyle: !editable && styles.locked,
    };
  }

  // Both halves of a row write to the same field: the input sets its value, the date field sets
  // its date. changeField merges the change, so neither half wipes out the other. The date bounds
  // are worked out again on each render from the current form values and the stay.
  const flightRow = (name: FlightFieldName, title: string, testID: string) => (
    <View style={styles.flight}>
      <FormInput
        {...bind(name)}
        title={title}
        placeholder={t('parking_personal_details_flight_number')}
        style={styles.half}
        testID={testID}
      />
      <FlightDateField
        {...flightDateBounds(name, form.formValues, { entryDate, exitDate })}
        name={name}
        flightTitle={title}
        value={form.formValues[name].date}
        onChange={(date) => form.changeField(name, { date })}
        style={styles.half}
      />
    </View>
  );

  // The order of the spreads matters: plateInput and EMAIL_INPUT come after the binding, so their
  // props win if both set the same one. The caller's style likewise comes after the form's own.
  return (
    <View {...viewProps} style={[styles.blocks, style]}>
      <FormInput
        {...bindChecked('licensePlateNumber')}
        {...plateInput()}
        title={t('parking_personal_details_license_plate_title')}
        testID={IDS.LICENCE_PLATE_NUMBER}
      />
      <FormInput
        {...bindChecked('emailAddress')}
        {...EMAIL_INPUT}
        title={t('parking_personal_details_email_title')}
        subtitle={t('parking_personal_details_email_subtitle')}
        testID={IDS.EMAIL_ADDRESS}
      />
      {canEdit && (
        <FormInput
          {...bindChecked('confirmEmailAddress')}
          {...EMAIL_INPUT}
          title={t('parking_personal_details_email_confirmation_title')}
          testID={IDS.CONFIRM_EMAIL_ADDRESS}
        />
      )}
      <FormInput
        {...bindChecked('localContactNumber')}
        keyboardType="number-pad"
        maxLength={MAX_PHONE_LENGTH}
        title={t('parking_personal_details_local_contact_number_title')}
        testID={IDS.CONTACT_NUMBER}
      />
      {flightRow(
        'departureFlight',
        t('parking_personal_details_departure_flight'),
        IDS.DEPARTURE_FLIGHT_NUMBER,
      )}
      {flightRow('arrivalFlight', t('parking_personal_details_arrival_flight'), IDS.ARRIVAL_FLIGHT_NUMBER)}
      <EntryMethodBlock form={form} canEdit={canEdit} onFieldFocus={onTextInputFieldFocus} />
      <ConsentsBlock consents={form.consents} onChange={form.setConsent} />
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: SPACINGS.c40 },
  flight: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACINGS.c16 },
  half: { flex: 1 },
  locked: { color: COLORS.darkGray },
});
