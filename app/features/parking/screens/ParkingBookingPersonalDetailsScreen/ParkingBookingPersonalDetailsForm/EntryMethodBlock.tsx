/*
 * Collects how the driver will enter the car park: a choice between credit card and Octopus,
 * followed by the number field for the chosen card. When editing is allowed, a licence plate
 * confirmation comes first. All values and their changes live in the DetailsForm passed in, so
 * this block only maps that state to inputs and decides which errors to show.
 */
import { ENTRY_METHODS } from '@tarvo/core/domains/parking/entryMethods';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { type FieldFocusHandler, FormInput } from '../../../../booking/components/FormInput';
import { plateInput } from '../../../../booking/components/inputKinds';
import { EntryMethodCard } from './EntryMethodCard';
import type { DetailsForm } from './useDetailsForm';

const { textInput, button } = TEST_IDS.parkingBookPersonalDetailPage.form;

/**
 * One entry per selectable method. The name does more than label the entry: it is also the key
 * into form.cards and ENTRY_METHODS, so a new method has to exist in all three places. The credit
 * card states suffix as undefined so that both entries have the same shape and chosen.suffix can
 * be read without narrowing.
 */
const METHODS = [
  {
    name: 'CREDIT_CARD',
    image: 'buttonCreditcardDeactive/buttonCreditcardDeactive',
    label: 'parking_entry_method_credit_card_label',
    hint: 'entry_method_selection_online_payment_creditcard_hint',
    error: 'parking_personal_details_credit_card_number_error_invalid',
    suffix: undefined,
    cardID: button.PAYMENT_METHOD_VISA,
    inputID: textInput.PAYMENT_METHOD_CREDIT_CARD,
  },
  {
    name: 'OCTOPUS',
    image: 'buttonOctopusDeactive/buttonOctopusDeactive',
    label: 'parking_entry_method_octopus_label',
    hint: 'entry_method_selection_octopuscard_hint',
    error: 'parking_personal_details_octopus_card_number_error_invalid',
    suffix: '( X )',
    cardID: button.PAYMENT_METHOD_OCTOPUS,
    inputID: textInput.PAYMENT_METHOD_OCTOPUS,
  },
] as const;

interface EntryMethodBlockProps {
  form: DetailsForm;
  canEdit: boolean;
  onFieldFocus?: FieldFocusHandler;
}

export function EntryMethodBlock({ form, canEdit, onFieldFocus }: EntryMethodBlockProps) {
  const { t } = useSprintfTranslation();
  // No match means that no method has been selected yet; chosen and card are then both undefined
  // and the number field is left out.
  const chosen = METHODS.find(({ name }) => name === form.entryMethod);
  const card = chosen && form.cards[chosen.name];
  // An untouched field shows no error although it doesn't match yet: with isDirty false the result
  // is false whatever isPlateConfirmed says. Once the field is dirty, the error stays until the
  // plates agree.
  const isPlateWrong = form.plateConfirmation.isDirty && !form.isPlateConfirmed;

  // The number field is keyed by method, so switching from credit card to Octopus mounts a new
  // input instead of reusing the old one with its focus and internal state. It shows displayValue
  // but validates the separate value, so any formatting for display doesn't affect the check. As
  // with the plate, the error waits until the card is dirty.
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Typography variant="button2">{t('entry_method_selection_title')}</Typography>
        <Typography variant="small1">
          {t('car_park_booking_personal_details_entry_method_subtitle')}
        </Typography>
      </View>
      {canEdit && (
        <FormInput
          {...plateInput()}
          name="confirmLicensePlateNumber"
          title={t('parking_personal_details_license_plate_confirmation_title')}
          value={form.plateConfirmation.value}
          error={
            isPlateWrong ? t('parking_personal_details_license_plate_confirmation_error_no_match') : undefined
          }
          onChangeText={form.typePlateConfirmation}
          onBlur={form.leavePlateConfirmation}
          onFieldFocus={onFieldFocus}
          testID={textInput.CONFIRM_LICENSE_PLATE_NUMBER}
        />
      )}
      <View role="radiogroup" style={styles.cards}>
        {METHODS.map(({ name, image, label, cardID }) => (
          <EntryMethodCard
            key={name}
            name={name}
            imageName={image}
            label={t(label)}
            isSelected={name === form.entryMethod}
            onSelect={form.setEntryMethod}
            style={styles.card}
            testID={cardID}
          />
        ))}
      </View>
      {chosen && card && (
        <FormInput
          key={chosen.name}
          name={chosen.name}
          aria-label={t(chosen.label)}
          subtitle={t(chosen.hint)}
          keyboardType="number-pad"
          maxLength={ENTRY_METHODS[chosen.name].maxLength}
          value={card.displayValue}
          error={
            card.isDirty && !ENTRY_METHODS[chosen.name].isValid(card.value) ? t(chosen.error) : undefined
          }
          suffixElement={chosen.suffix && <Typography variant="octopusLastDigit">{chosen.suffix}</Typography>}
          onChangeText={(text) => form.handleEntryMethodCardNumberTextChange(chosen.name, text)}
          onBlur={() => form.leaveCardNumber(chosen.name)}
          onFieldFocus={onFieldFocus}
          testID={chosen.inputID}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: SPACINGS.c20 },
  heading: { gap: SPACINGS.c05 },
  cards: { flexDirection: 'row', gap: SPACINGS.c16 },
  card: { flex: 1 },
});
