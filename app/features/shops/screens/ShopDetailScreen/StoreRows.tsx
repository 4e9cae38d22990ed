/*
 * Shows a store's address, telephone number and opening hours as a column of rows. The rows are
 * first built as plain props for `InfoRow`, then those with blank text are dropped and the rest
 * drawn. A press on the address logs the tap and opens the map at this store, and a press on the
 * number hands it to the dialler. The opening hours have no press action.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { convertToKDXParamPoiIds } from '@tarvo/core/domains/map/identifiers';
import { useFormatShopAddress } from '@tarvo/core/domains/shops/shopAddress';
import type { ShopDetails } from '@tarvo/core/domains/shops/shopDetails';
import { dialPhoneNumber } from '@tarvo/core/links/openLinks';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { InfoRow } from '@tarvo/ui/molecules/InfoRow';
import { OpeningHoursText } from '@tarvo/ui/molecules/OpeningHoursText';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.shopDinePage.shopDineCardDetailPage;

export function StoreRows({ store }: { store: ShopDetails }) {
  const { externalId, name, address, terminal, restricted, telephone = '', openHours } = store;
  const navigation = useTypedNavigation();
  const formatAddress = useFormatShopAddress();
  const logTap = useLogTap();

  // The map takes a list of shop ids, so the single `externalId` is wrapped in an array before it
  // is converted.
  function showOnMap() {
    const params = convertToKDXParamPoiIds([externalId]);
    logTap('shopDineDetailMap', { location: externalId, name });
    // With a `MapScreen` already among this navigator's routes, a second one is pushed on top,
    // which leaves the earlier map in place to go back to. Otherwise the map is entered through
    // its own stack.
    const isOverTheMap = navigation.getState().routes.some((route) => route.name === 'MapScreen');
    if (isOverTheMap) navigation.push('MapScreen', params);
    else navigation.navigate('MapStack', { screen: 'MapScreen', params });
  }

  // `text` also decides whether a row appears, so the opening hours need it although `richText`
  // holds their styled form.
  const rows: ComponentProps<typeof InfoRow>[] = [
    {
      text: formatAddress(address, terminal, restricted),
      leftIcon: 'icAddress/icAddress',
      rightIcon: 'icLocationSquare/icLocationSquare',
      onPress: showOnMap,
      testID: IDS.SHOP_AND_DINE_CARD_LOCATION_ROW,
    },
    {
      text: telephone,
      leftIcon: 'icTelephone30/icTelephone30',
      rightIcon: 'icCallOutBlue/icCallOutBlue',
      onPress: () => dialPhoneNumber(telephone),
      testID: IDS.SHOP_AND_DINE_CARD_PHONE_ROW,
    },
    {
      text: openHours,
      leftIcon: 'icTime30/icTime30',
      richText: (
        <OpeningHoursText
          openingHoursString={openHours}
          statusTextStyle={TEXT_STYLES.button5}
          openingHoursTextStyle={styles.hours}
        />
      ),
      testID: IDS.SHOP_AND_DINE_CARD_OPENING_HOURS_ROW,
    },
  ];

  // A missing telephone number has become '' above, so its row goes away here, as does one of mere
  // spaces. The test id serves as key because it differs from row to row and does not shift when
  // another row is dropped.
  return (
    <View style={styles.column}>
      {rows
        .filter(({ text }) => text.trim())
        .map((row) => (
          <InfoRow key={row.testID} {...row} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: SPACINGS.c20 },
  hours: { ...TEXT_STYLES.button5, marginLeft: 13, marginRight: 44 },
});
