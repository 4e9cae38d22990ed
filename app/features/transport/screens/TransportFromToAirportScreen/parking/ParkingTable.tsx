/*
 * Lays out one availability table: a header line, a line for each row and, for Orvane, a footer
 * that leads to more information. The set of columns decides which fields of a row are read, and
 * the header and the body map over the same set, so they stay aligned. AvailabilityCell turns each
 * value into a text and a status key, and ParkingTableCell does the drawing.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageTextButton } from '@tarvo/ui/atoms/ImageTextButton';
import { ShadowCard } from '@tarvo/ui/atoms/ShadowCard';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import type { ParkingTableRow } from './composeParkingTableData';
import { CAR_PARK_STATUS_MAP, ParkingTableCell } from './ParkingTableCell';

/**
 * The field names must match those of ParkingTableRow, since they index the row directly.
 */
const COLUMNS = [
  { field: 'hourly', header: 'car_park_availability_table_header_hourly' },
  { field: 'daily', header: 'car_park_availability_table_header_daily' },
] as const;

/**
 * A single column, labelled as covering hourly, daily and long-term parking. It reads the daily
 * field, so composeParkingTableData puts the Orvane value there, and an hourly value would not be
 * shown.
 */
const ORVANE_COLUMNS = [
  { field: 'daily', header: 'car_park_availability_orvane_table_header_hourly_daily_longTerm' },
] as const;

/**
 * A number is a count and a string is a status. The value 128 gives the key COUNT and the text
 * "128"; the value FULL gives the key FULL and its translated text in red. The default applies to
 * undefined but not to null, which is why the table converts null before passing it.
 */
function AvailabilityCell({ value = 'default' }: { value?: number | string }) {
  const { t } = useSprintfTranslation();
  const statusKey = typeof value === 'number' ? 'COUNT' : value;
  // COUNT has no text of its own because the number is printed instead. A status that is not in
  // the map finds no entry, and its cell stays empty.
  const text = lookUp(CAR_PARK_STATUS_MAP, statusKey)?.text;
  const statusText = text ? t(text) : '';
  return (
    <ParkingTableCell variant="header4" statusKey={statusKey} style={styles.centred}>
      {typeof value === 'number' ? String(value) : statusText}
    </ParkingTableCell>
  );
}

interface ParkingTableProps {
  title: string;
  data: ParkingTableRow[];
  isOrvane?: boolean;
  onMapButtonPress(locationId: string): void;
  /**
   * Used by the footer, so it has an effect only together with isOrvane.
   */
  onMoreButtonPress?(): void;
}

/**
 * Rows are keyed by name, so a name may occur once in a table. Only the name cell receives a
 * locationId, which is what gives it a map button; the value cells never have one.
 */
export function ParkingTable({
  title,
  data,
  isOrvane,
  onMapButtonPress,
  onMoreButtonPress,
}: ParkingTableProps) {
  const { t } = useSprintfTranslation();
  const columns = isOrvane ? ORVANE_COLUMNS : COLUMNS;

  return (
    <View style={styles.table}>
      <Typography role="heading" variant="header9">
        {title}
      </Typography>
      <ShadowCard style={styles.card}>
        <View style={styles.row}>
          <ParkingTableCell variant="small3" isWide>
            {t('car_park_availability_table_header_car_park')}
          </ParkingTableCell>
          {columns.map(({ header }) => (
            <ParkingTableCell key={header} variant="small3" style={styles.centred}>
              {t(header)}
            </ParkingTableCell>
          ))}
        </View>
        {data.map((row) => (
          <View key={row.name} style={[styles.row, styles.ruled]}>
            <ParkingTableCell
              variant="small4"
              isWide
              locationId={row.locationId}
              testID={row.testID}
              onMapButtonPress={onMapButtonPress}
            >
              {t(row.name)}
            </ParkingTableCell>
            {columns.map(({ field }) => (
              <AvailabilityCell key={field} value={row[field] ?? undefined} />
            ))}
          </View>
        ))}
        {isOrvane && (
          <ImageTextButton
            rightImage="icArrowRightPrimary/ic_arrow_right_blue"
            isActiveOpacityDisabled
            style={[styles.row, styles.ruled]}
            textStyle={styles.more}
            rightImageStyle={styles.arrow}
            onPress={onMoreButtonPress}
          >
            {t('car_park_availability_more_info_footer')}
          </ImageTextButton>
        )}
      </ShadowCard>
    </View>
  );
}

/**
 * The minimum height keeps lines without a map button from being much lower than those with one.
 * The rule is drawn above a line, so the header, which lacks the ruled style, has none.
 */
const styles = StyleSheet.create({
  table: { gap: SPACINGS.c10, marginTop: SPACINGS.c08 },
  card: { paddingHorizontal: SPACINGS.c12 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingVertical: SPACINGS.c08 },
  ruled: { borderTopWidth: SAFE_HAIRLINE_WIDTH, borderTopColor: COLORS.separatorGray },
  centred: { textAlign: 'center' },
  arrow: { width: 22, height: 22 },
  more: { textAlign: 'right' },
});
