/*
 * Renders the input fields of the personal details form, for new bookings and for edits. Values,
 * errors and handlers live in form, and one helper ties a field name to all of them, so the text
 * inputs here behave alike. The name prefix and the arrival date have components of their own.
 */
import type { TextFieldName } from '@tarvo/core/domains/valet/detailsForm';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { TextInputFieldProps } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet } from 'react-native';
import { type FieldFocusHandler, FormInput } from '../../../booking/components/FormInput';
import { EMAIL_INPUT, MAX_PHONE_LENGTH, plateInput } from '../../../booking/components/inputKinds';
import { ArrivalDateField } from './arrivalDate';
import { NamePrefixSection } from './NamePrefixSection';
import type { ValetFormState } from './useValetForm';

const IDS = TEST_IDS.valetParkingBookPersonalDetailPage.form.textInput;
/**
 * Shared by the contact number and its confirmation, so that both accept the same length;
 * otherwise a long number could not be repeated.
 */
const PHONE_INPUT: TextInputFieldProps = { keyboardType: 'phone-pad', maxLength: MAX_PHONE_LENGTH };

interface DetailsFieldsProps {
  form: ValetFormState;
  /**
   * An edit hides the name prefix and locks the licence plate; the other fields stay open to
   * changes.
   */
  isEditBooking: boolean;
  isSpinnerOpen: boolean;
  onFieldFocus: FieldFocusHandler;
}

export function DetailsFields({ form, isEditBooking, isSpinnerOpen, onFieldFocus }: DetailsFieldsProps) {
  const { t } = useSprintfTranslation();

  // Collects the props that tie one text field to the form. The name serves as key into values and
  // errors and is passed along on typing and on leaving the field, so it has to be the form's own
  // name for that field.
  function bind(name: TextFieldName, title: TranslationKey, testID: string) {
    // Errors are kept as translation keys and translated on render, so a visible message follows a
    // change of language. Without an error the value stays undefined and t is not called.
    const error = form.errors[name];
    return {
      name,
      title: t(title),
      value: form.values[name],
      error: error && t(error),
      onChangeText: (text: string) => form.type(name, text),
      onBlur: () => form.leave(name),
      // Only logs the press, with the name of the field and not the text that was in it.
      onClear: () =>
        logUserAction(`Pressed input clear button for ${name}`, 'ValetParkingBookingPersonalDetailsScreen'),
      onFieldFocus,
      testID,
    };
  }

  // Later props win in JSX, so what follows a bind spread adds to it or overrides it. The plate,
  // phone and e-mail settings therefore have to stay after it.
  return (
    <>
      {!isEditBooking && <NamePrefixSection namePrefix={form.namePrefix} onSelect={form.setNamePrefix} />}
      <FormInput {...bind('name', 'valet_parking_personal_info_name', IDS.NAME)} />
      <FormInput
        {...bind('licensePlateNo', 'valet_parking_licence_plate_number', IDS.LICENCE_NUMBER)}
        {...plateInput()}
        editable={!isEditBooking}
        isClearable={!isEditBooking}
        textInputStyle={isEditBooking && styles.locked}
      />
      <FormInput
        {...bind(
          'contactNumber',
          'parking_personal_details_local_contact_number_title',
          IDS.LOCAL_CONTACT_NUMBER,
        )}
        {...PHONE_INPUT}
        subtitle={t('valet_parking_personal_info_local_contact_number_notes')}
      />
      <FormInput
        {...bind(
          'confirmContactNumber',
          'valet_parking_personal_info_confirm_contact_number',
          IDS.CONFIRM_LOCAL_CONTACT_NUMBER,
        )}
        {...PHONE_INPUT}
      />
      <FormInput {...bind('email', 'verify_email_field_email', IDS.EMAIL)} {...EMAIL_INPUT} />
      <ArrivalDateField form={form} isSpinnerOpen={isSpinnerOpen} onFieldFocus={onFieldFocus} />
      <FormInput
        {...bind('arrivalFlightNumber', 'valet_parking_arrival_flight_number', IDS.ARRIVAL_FLIGHT_NUMBER)}
      />
    </>
  );
}

/**
 * Greys out the plate text during an edit, to show that the field takes no input.
 */
const styles = StyleSheet.create({ locked: { color: COLORS.darkGray } });
