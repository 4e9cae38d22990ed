/*
 * Draws one art and culture item as a touchable card: picture, title, then a line with opening
 * hours and building. Parts whose data is missing are left out, and a press hands the whole item
 * back to the parent.
 */
import type { ArtAndCultureItem } from '@tarvo/api/records';
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import { cardPicture } from '@tarvo/ui/assets/cardPicture';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { OpeningHoursText } from '@tarvo/ui/molecules/OpeningHoursText';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const IDS = TEST_IDS.artAndCulturePage.artAndCultureItem;

interface ArtAndCultureItemViewProps {
  item: ArtAndCultureItem;
  /**
   * Without it the card still draws, and a press does nothing.
   */
  itemOnPress?(item: ArtAndCultureItem): void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the default picture style, so a height given here replaces the 150.
   */
  imageStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ArtAndCultureItemView({
  item,
  itemOnPress,
  style,
  imageStyle,
  testID = IDS.ART_AND_CULTURE_ITEM_VIEW,
}: ArtAndCultureItemViewProps) {
  const { listViewImg, title, open, building } = item;

  // The bullet appears only between two facts. With opening hours and building "T3" the line ends
  // in " • T3"; without hours it is just "T3", and without a building nothing follows the hours.
  // The picture address is converted only when there is one; otherwise the empty value itself goes
  // to cardPicture.
  return (
    <Touchable testID={testID} style={style} onPress={() => itemOnPress?.(item)}>
      <ImageWithFallback
        testID={IDS.ART_AND_CULTURE_ITEM_IMAGE}
        source={cardPicture(listViewImg && onAirportSite(listViewImg))}
        style={[styles.picture, imageStyle]}
      />
      {Boolean(title) && (
        <Typography
          testID={IDS.ART_AND_CULTURE_ITEM_TITLE}
          variant="button2"
          numberOfLines={2}
          style={styles.title}
        >
          {title}
        </Typography>
      )}
      <Typography
        testID={IDS.ART_AND_CULTURE_ITEM_SUBTITLE}
        variant="small1"
        numberOfLines={2}
        style={styles.facts}
      >
        <OpeningHoursText
          openingHoursString={open}
          statusTextStyle={TEXT_STYLES.small1}
          openingHoursTextStyle={TEXT_STYLES.small1}
        />
        {open && building ? ` • ${building}` : building}
      </Typography>
    </Touchable>
  );
}

/**
 * The hidden overflow clips the picture to its rounded corners.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 150, borderRadius: 8, overflow: 'hidden' },
  title: { marginTop: SPACINGS.c10 },
  facts: { marginTop: SPACINGS.c04 },
});
