/*
 * Draws the coupon row of the personal details form: a code field, a button and a message below.
 * The code, its state and the action come in through coupon, so nothing is stored here. One button
 * serves both directions, and its label tells whether pressing it applies or removes the code.
 */
import { COUPON_STATES } from '@tarvo/core/domains/valet/coupon';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { type FieldFocusHandler, FormInput } from '../../../booking/components/FormInput';
import type { Coupon } from './useCouponedHold';

const { textInput, button } = TEST_IDS.valetParkingBookPersonalDetailPage.form;

interface CouponBoxProps {
  coupon: Coupon;
  /**
   * Blocks typing as well as the button, so the code cannot change while something is under way.
   */
  isBusy: boolean;
  onFieldFocus: FieldFocusHandler;
}

export function CouponBox({
  coupon: { code, setCode, state, applyOrRemove },
  isBusy,
  onFieldFocus,
}: CouponBoxProps) {
  const { t } = useSprintfTranslation();
  // An applied code can be neither edited nor cleared, which keeps the visible code the same as
  // the applied one. The button stays enabled unless isBusy is set, as it is the way to release
  // the code.
  const isApplied = state.status === 'SUCCESS';

  // The message appears only for a state that has a translateKey. Its colour is chosen by
  // comparing with the COUPON_STATES.applied object itself: a copy with the same contents would be
  // shown in red, so states should be taken from that table.
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <FormInput
          name="couponCode"
          placeholder={t('valet_parking_personal_info_discount_code_placeholder')}
          autoCapitalize="none"
          value={code}
          onChangeText={setCode}
          editable={!isApplied && !isBusy}
          isClearable={!isApplied}
          onFieldFocus={onFieldFocus}
          style={styles.input}
          testID={textInput.DISCOUNT_CODE}
        />
        <PillButton
          variant="primaryBlue"
          disabled={isBusy}
          onPress={applyOrRemove}
          testID={button.DISCOUNT_APPLY_BUTTON}
        >
          {t(
            isApplied
              ? 'valet_parking_personal_info_button_cancel'
              : 'valet_parking_personal_info_button_apply',
          )}
        </PillButton>
      </View>
      {state.translateKey && (
        <Typography
          role="alert"
          variant="small2"
          style={{ color: state === COUPON_STATES.applied ? COLORS.darkBlue : COLORS.red }}
        >
          {t(state.translateKey)}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: SPACINGS.c04 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c16 },
  input: { flex: 1 },
});
