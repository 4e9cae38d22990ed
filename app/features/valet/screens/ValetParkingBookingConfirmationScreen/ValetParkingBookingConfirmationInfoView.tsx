/*
 * Lays out the receipt of a valet booking from a single info object: title-value rows, the stay,
 * plate and service, payment rows, one price line per service and the total. The stay, plate and
 * total parts are left out when info lacks them, while the two title-value blocks are rendered
 * regardless. Services and total go through one formatter, so their amounts share the same form.
 * Nothing here holds state or calls back; the output follows from info and the current language.
 */
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import type { ParkingBookingPriceSummary } from '@tarvo/core/domains/booking/receiptParts';
import type {
  ValetLicenseAndService,
  ValetParkingBookingConfirmationInfo,
} from '@tarvo/core/domains/valet/receipt';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { QrCodeView } from '@tarvo/ui/molecules/QrCodeView';
import { TitleShadowView } from '@tarvo/ui/molecules/TitleShadowView';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { ValueColumns } from '../../../booking/components/LabelledValue';
import {
  ParkingBookingDateAndParkView,
  ReceiptBlock,
  TitleValueBlock,
} from '../../../booking/components/receiptRows';
import { SelectedDateRangeView } from '../../../booking/components/SelectedDateRangeView';
import { LocationColumns } from '../../components/LocationColumns';
import { PriceLine } from '../../components/PriceLine';

/**
 * Date block for a stay that has a QR code, which sits as a child inside the date range. The item
 * type demands qrCode, and the caller picks this variant only after checking that it is not empty;
 * otherwise the plain parking block is used.
 */
function ValetParkingBookingDateAndParkView({ item }: { item: Stay & { qrCode: string } }) {
  return (
    <SelectedDateRangeView entryDate={item.entryDate} exitDate={item.exitDate} style={styles.part}>
      <QrCodeView qrCodeValue={item.qrCode} size={70} isModalVisible={false} />
    </SelectedDateRangeView>
  );
}

function ValetParkingInfoGridView({ item }: { item: ValetLicenseAndService }) {
  return (
    <View style={[styles.part, styles.grid]}>
      <ValueColumns
        gap={SPACINGS.c16}
        columns={[
          [item.licencePlateTitle, item.licencePlateNumber],
          [item.serviceTitle, item.service],
        ]}
      />
      <LocationColumns
        location={item.parkingLocation}
        titles={{ dropOff: item.droppOffLocationTitle, pickUp: item.pickUpLocationTitle }}
        titleVariant="small3"
      />
    </View>
  );
}

export function ValetParkingBookingConfirmationInfoView({
  info,
}: {
  info: ValetParkingBookingConfirmationInfo;
}) {
  // The default covers a services value of undefined, so that the map below can run and simply
  // yields no lines; it would not cover null.
  const {
    infoTitleValues,
    dateAndPark,
    licenseAndService,
    paymentTitleValues,
    services = [],
    totalSummary,
  } = info;
  const { t } = useSprintfTranslation();
  // Gives a price entry the props that PriceLine takes. The currency is joined directly in front
  // of the translated price text, so any space between the two has to come from one of those
  // strings.
  const lineOf = ({ title, currency, price }: ParkingBookingPriceSummary) => ({
    title,
    price: currency + t('generic_vmc_currency_symbol_with_price', price),
  });

  return (
    <TitleShadowView titleBackgroundColor={COLORS.green}>
      <TitleValueBlock items={infoTitleValues} />
      {dateAndPark && (
        <ReceiptBlock>
          {dateAndPark.qrCode ? (
            <ValetParkingBookingDateAndParkView item={dateAndPark} />
          ) : (
            <ParkingBookingDateAndParkView item={dateAndPark} />
          )}
        </ReceiptBlock>
      )}
      {licenseAndService && (
        <ReceiptBlock>
          <ValetParkingInfoGridView item={licenseAndService} />
        </ReceiptBlock>
      )}
      <TitleValueBlock items={paymentTitleValues} />
      {services.map((service, position) => (
        <PriceLine key={position} {...lineOf(service)} style={styles.service} />
      ))}
      {totalSummary && (
        <PriceLine
          {...lineOf(totalSummary)}
          titleVariant="header5"
          priceVariant="header3DarkBlue"
          note={totalSummary.remider}
          style={styles.part}
        />
      )}
    </TitleShadowView>
  );
}

/**
 * The service style has a side margin but no vertical one, so consecutive service lines follow
 * each other directly and their bottom borders act as separators.
 */
const styles = StyleSheet.create({
  part: { margin: SPACINGS.c20 },
  grid: { gap: SPACINGS.c20 },
  service: {
    marginHorizontal: SPACINGS.c20,
    paddingVertical: SPACINGS.c12,
    borderBottomWidth: 1,
    borderColor: COLORS.lightGray,
  },
});
