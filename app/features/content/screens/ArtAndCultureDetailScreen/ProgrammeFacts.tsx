/*
 * Shows where and when a programme takes place, as two rows under a dividing line. Pressing the
 * address row opens the map at the programme's location; the opening hours row has no action.
 */
import type { ArtAndCultureItem } from '@tarvo/api/records';
import { convertToKDXParamPoiIds } from '@tarvo/core/domains/map/identifiers';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { InfoRow } from '@tarvo/ui/molecules/InfoRow';
import { OpeningHoursText } from '@tarvo/ui/molecules/OpeningHoursText';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { StyleSheet, View } from 'react-native';
import { logPress } from './logPress';

export function ProgrammeFacts({
  item: { addr, restricted, externalId, open },
}: {
  item: ArtAndCultureItem;
}) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();

  // The map takes a list of place ids, so the single externalId is wrapped in an array. push adds
  // the map on top of this screen, so going back returns to the programme.
  function showOnMap() {
    logPress('location button');
    navigation.push('MapStack', { screen: 'MapScreen', params: convertToKDXParamPoiIds([externalId]) });
  }

  // The access note is joined to the address with no separator, so any space between them has to
  // come from the strings themselves. A missing restricted flag reads as not restricted.
  return (
    <View style={styles.facts}>
      <InfoRow
        leftIcon="icAddress/icAddress"
        text={
          addr + t(restricted ? 'art_culture_programme_restricted' : 'art_culture_programme_non_restricted')
        }
        rightIcon="icLocationSquare/icLocationSquare"
        rightIconStyle={styles.mapIcon}
        onPress={showOnMap}
      />
      <InfoRow
        leftIcon="icTime30/icTime30"
        text={open}
        richText={
          <View style={styles.hours}>
            <OpeningHoursText
              openingHoursString={open}
              statusTextStyle={TEXT_STYLES.button5}
              openingHoursTextStyle={TEXT_STYLES.button5}
            />
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { marginHorizontal: 14, borderTopWidth: 1, borderTopColor: COLORS.couponGrey },
  mapIcon: { tintColor: COLORS.softGray },
  hours: { marginStart: SPACINGS.c12, marginEnd: SPACINGS.c25 },
});
