/*
 * Shows the add-on services section, where the driver can tick a car wash. The tick is owned by
 * the parent: a press reports the opposite of isSelected and the box changes once the parent
 * passes the new value back. The heading and the condition statement stay visible even when the
 * wash is not allowed; just the checkbox row goes away.
 */
import type { ValetParkingInfo } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { moneyText } from '@tarvo/core/domains/valet/charges';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { PriceLine } from '../../components/PriceLine';

interface AddOnSectionProps {
  info: ValetParkingInfo;
  isSelected: boolean;
  /**
   * False removes the checkbox, so the parent must make sure isSelected is not left true, as the
   * driver could no longer untick it.
   */
  isAddOnServiceAllowed: boolean;
  onSelectionChange(isSelected: boolean): void;
}

export function ValetParkingBookingAddOnServiceSectionView({
  info,
  isSelected,
  isAddOnServiceAllowed,
  onSelectionChange,
}: AddOnSectionProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();

  // Reports the new value first, then logs the tap. The log entry is the same for ticking and
  // unticking.
  function toggle() {
    onSelectionChange(!isSelected);
    logTap('valetParkingWashCar');
  }

  // The whole row is the checkbox, so pressing the title or the price toggles it as well. The role
  // and aria-checked tell screen readers what the drawn box shows.
  return (
    <View style={styles.section}>
      <Typography role="heading" variant="header3">
        {t('valet_parking_add_on_services_title')}
      </Typography>
      {isAddOnServiceAllowed && (
        <Touchable role="checkbox" aria-checked={isSelected} onPress={toggle} style={styles.row}>
          <View style={[styles.box, isSelected && styles.ticked]}>
            {isSelected && <Picture name="check/check" />}
          </View>
          <PriceLine
            title={info.valetServiceDesc.carWash}
            titleVariant="valetParkingTitle2"
            price={moneyText(t, info.carWashFee, info.currency)}
            priceVariant="valetParkingPrice"
            style={styles.service}
          />
        </Touchable>
      )}
      <Typography variant="small1">{t('valet_parking_add_on_services_condition_statement')}</Typography>
      <Divider color={COLORS.couponGrey} />
    </View>
  );
}

/**
 * The radius of 12 is half the 24 side, which makes the box a circle.
 */
const styles = StyleSheet.create({
  section: { gap: SPACINGS.c12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c12, paddingVertical: SPACINGS.c08 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: COLORS.darkBlue,
  },
  ticked: { backgroundColor: COLORS.darkBlue },
  service: { flex: 1 },
});
