/*
 * Shows one facility as a card with a logo, a banner and a title on top, the address, hours and
 * phone lines below, and a button under the card. The handlers come from `useFacilityCardPresses`:
 * the card body and the button share `openDetails`, while the address and phone lines inside the
 * body have their own. The row is only read, and the component keeps no state.
 */
import { type FacilityCardRow, LocationType } from '@tarvo/core/domains/chat/cards/facilityCardRow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { FacilityLines } from './FacilityLines';
import { GenericActionButton } from './GenericActionButton';
import { useFacilityCardPresses } from './useFacilityCardPresses';

/**
 * Used for the card and again for the banner's top left corner. The card does not clip its
 * children, so with a smaller value on the banner its corner would stick out of the rounded card.
 */
const RADIUS = 19;

/**
 * Picks the translation key of the button. The location type matters only within the category
 * `facility`; a row of category `art` gets `chatbot_view_details` whatever its type.
 */
function actionKeyOf({ category, locationType }: FacilityCardRow) {
  if (category !== 'facility') return 'chatbot_view_details';
  return locationType === LocationType.PoiCategory
    ? 'chatbot_view_facility_details_mapcat'
    : 'chatbot_view_facility_details';
}

export function GenericFacilityCard({ row, isSingleCard }: { row: FacilityCardRow; isSingleCard: boolean }) {
  const { t } = useSprintfTranslation();
  const { openDetails, openAddress, dial } = useFacilityCardPresses(row);
  const { title, logoUrl, bannerImageUrl, location, phone, openingHours } = row;
  // A lone card with an address and nothing else may be as low as 160, while any other card starts
  // at 210. Next to other cards the lower value is not used, so neighbours share one minimum. A
  // card without an address keeps 210 too, even if it has no lines at all.
  const isShort = isSingleCard && location && !phone && !openingHours;

  // The button below does the same as the body, so a screen reader goes straight to the lines inside.
  return (
    <View style={styles.column}>
      <Touchable
        role="group"
        accessible={false}
        activeOpacity={0.8}
        style={[styles.card, { minHeight: isShort ? 160 : 210 }]}
        onPress={openDetails}
      >
        <View style={styles.header}>
          {!!logoUrl && (
            <ImageWithFallback
              source={{ uri: normalizeImageURL(logoUrl) }}
              size={55}
              resizeMode="contain"
              style={styles.logo}
            />
          )}
          {!!bannerImageUrl && (
            <ImageWithFallback
              source={{ uri: normalizeImageURL(bannerImageUrl) }}
              width={56}
              height={60}
              style={styles.picture}
            />
          )}
          <Typography
            variant="chatbotFacilityCardTitle"
            numberOfLines={2}
            style={[styles.title, !logoUrl && !bannerImageUrl && styles.titleAlone]}
          >
            {title}
          </Typography>
        </View>
        <View style={styles.rule} />
        <FacilityLines row={row} onAddressPress={openAddress} onPhonePress={dial} />
      </Touchable>
      <GenericActionButton
        title={t(actionKeyOf(row))}
        rightIcon={<ChevronRight size={24} color={COLORS.darkBlue} />}
        onPress={openDetails}
      />
    </View>
  );
}

/**
 * `titleAlone` follows `title` in the style array and so replaces its side margin, `c10`, with
 * `c18` when there is neither logo nor banner. The logo's scale is a transform, which leaves the
 * layout alone: it still takes up 55 points but is drawn at about 47.
 */
const styles = StyleSheet.create({
  column: { flex: 1, width: 252, gap: SPACINGS.c18, margin: SPACINGS.c10 },
  card: {
    flexGrow: 1,
    borderRadius: RADIUS,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ color: COLORS.darkBlue40, opacity: 1, radius: 6 }),
  },
  header: { minHeight: 60, flexDirection: 'row', alignItems: 'center' },
  logo: { marginLeft: SPACINGS.c10, transform: [{ scale: 0.85 }] },
  picture: { borderTopLeftRadius: RADIUS },
  title: { flex: 1, marginHorizontal: SPACINGS.c10 },
  titleAlone: { marginHorizontal: SPACINGS.c18 },
  rule: { height: 3, backgroundColor: COLORS.yellow },
});
