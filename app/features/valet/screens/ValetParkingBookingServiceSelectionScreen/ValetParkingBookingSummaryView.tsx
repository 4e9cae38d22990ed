/*
 * Lists the charges of a valet booking: one line per service, the total, and below a divider the
 * estimated parking fee. The service rows and the total are handed in ready-made, while the
 * estimate is read from the parking location and is not added to the total here. That estimate is
 * an accordion whose lines reuse the same row component as the services.
 */
import type { PriceBreakdownItem, ValetParkingLocation } from '@tarvo/api/records';
import { moneyText, type ServiceRow } from '@tarvo/core/domains/valet/charges';
import { withLineBreaks } from '@tarvo/core/domains/valet/paragraphs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Accordion } from '@tarvo/ui/molecules/Accordion';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PriceLine } from '../../components/PriceLine';

/**
 * The variant styles title and price alike. The service list passes none and so gets the default
 * look of PriceLine, while the breakdown lines ask for a smaller role of their own.
 */
function ValetParkingServiceInfoView({ title, amount, variant }: ServiceRow & { variant?: TextVariant }) {
  const { t } = useSprintfTranslation();
  return (
    <PriceLine title={title} titleVariant={variant} price={moneyText(t, amount)} priceVariant={variant} />
  );
}

/**
 * The amount sits in the accordion header, so it can be read while the breakdown is closed. A
 * missing breakdown becomes an empty list, and opening it then shows just the notes.
 */
function ValetParkingEstimatedChargesView({
  title,
  amount,
  breakdownList = [],
}: ServiceRow & { breakdownList?: PriceBreakdownItem[] }) {
  const { t } = useSprintfTranslation();
  // Starts closed, and is kept here because nothing outside needs to know it.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Accordion
      title={
        <PriceLine
          title={withLineBreaks(title)}
          titleVariant="valetParkingTitle"
          price={moneyText(t, amount)}
          priceVariant="valetParkingPrice4"
        />
      }
      isExpanded={isExpanded}
      onToggle={setIsExpanded}
      headerStyle={styles.estimate}
      contentContainerStyle={styles.breakdown}
    >
      {breakdownList.map(({ unitDescription, unitAmount }, position) => (
        <ValetParkingServiceInfoView
          key={position}
          title={unitDescription}
          amount={unitAmount}
          variant="valetParkingTitle3"
        />
      ))}
      <Typography variant="small1">{t('valet_parking_add_on_services_notes_content')}</Typography>
    </Accordion>
  );
}

interface SummaryProps {
  services: ServiceRow[];
  /**
   * May be missing; it is passed to moneyText as it is, with no fallback to 0.
   */
  totalAmount?: number;
  parkingLocation: ValetParkingLocation;
}

/**
 * Service titles serve as React keys and must therefore differ from one another. Breakdown lines
 * are keyed by position instead, so two of them may share a description.
 */
export function ValetParkingBookingSummaryView({ services, totalAmount, parkingLocation }: SummaryProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.section}>
      <Typography role="heading" variant="header3">
        {t('valet_parking_booking_summary')}
      </Typography>
      {services.map((service) => (
        <ValetParkingServiceInfoView key={service.title} {...service} />
      ))}
      <PriceLine
        title={t('valet_parking_total_amount')}
        titleVariant="header5"
        price={moneyText(t, totalAmount)}
        priceVariant="valetParkingPrice2"
        note={t('valet_parking_not_include_parking_fee')}
      />
      <Divider color={COLORS.couponGrey} />
      <ValetParkingEstimatedChargesView
        title={t('valet_parking_add_on_services_estimated_parking_cahrges')}
        amount={parkingLocation.parkingFee}
        breakdownList={parkingLocation.breakdownList}
      />
    </View>
  );
}

/**
 * The top padding of the breakdown sets its first line apart from the accordion header.
 */
const styles = StyleSheet.create({
  section: { gap: SPACINGS.c12 },
  estimate: { gap: SPACINGS.c08 },
  breakdown: { gap: SPACINGS.c08, paddingTop: SPACINGS.c12 },
});
