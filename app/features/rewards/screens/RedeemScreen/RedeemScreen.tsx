/*
 * Shows the rewards store, one kind of offer at a time, with the member's points and a sort picker
 * above the list. The chosen kind goes into useRewardsStore, which gives back the matching offers,
 * the balance and the sorting. The kind starts from the route params and changes later through the
 * switch or through new params. Pressing an offer opens its details.
 */
import type { StoreOffer } from '@tarvo/api/records';
import { isIOS } from '@tarvo/core/device/platform';
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { getFormattedNumberWithDash } from '@tarvo/core/text/formattedNumber';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { SortPicker } from '@tarvo/ui/molecules/SortPicker/SortPicker';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OfferTypeSwitch } from '../../components/OfferTypeSwitch';
import { OfferGrid } from './OfferGrid';
import { useRewardsStore } from './useRewardsStore';

const IDS = TEST_IDS.redeemPage.landingPage;

export function RedeemScreen({ route }: ScreenProps<'RedeemScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const { width } = useWindowDimensions();
  const [kind, setKind] = useState(route.params?.tabType ?? OfferTypes.Coupon);
  // Holds the params that the screen last acted on, compared by identity. The count is the key of
  // OfferTypeSwitch, which is given its kind only as an initial one: a higher count mounts a new
  // switch that starts on the new kind.
  const [opening, setOpening] = useState({ params: route.params, count: 0 });
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const { offers, offersQuery, totalPoint, sorting } = useRewardsStore(kind);
  // A store that is still open further down the stack comes back on the kind that it is asked for.
  if (route.params !== opening.params) {
    // Setting state while rendering makes React render again at once, before the old kind is
    // drawn. Storing the very params that the condition compares is what ends the repetition.
    // Params without a tabType keep the current kind, though the count still rises.
    setOpening({ params: route.params, count: opening.count + 1 });
    setKind(route.params?.tabType ?? kind);
  }

  useHeaderNavigationV2({ headerTitle: t('me_page_redeem'), headerLeftButtonTestID: IDS.BACK_ICON });

  function showKind(next: OfferType) {
    logUserAction(`Changed offer type to "${next}"`, 'RedeemScreen');
    setKind(next);
    // Both kinds share the one picker, so an open menu would otherwise stay open over the other
    // kind's list.
    setIsPickerOpen(false);
  }

  function open(offerData: StoreOffer) {
    logUserAction(`Pressed coupon item: "${offerData.offerDetails.title}" (${offerData.id})`, 'RedeemScreen');
    // The balance goes along so that the details have a number before their own query answers. It
    // may still be undefined, which raises no obstacle there.
    navigation.navigate('RedeemDetailScreen', { offerData, userTotalPoints: totalPoint });
  }

  // The kind is the key of the grid, so each switch mounts a new list and the scroll position of
  // one kind does not carry over to the other.
  return (
    <View style={styles.screen} testID={IDS.LANDING_PAGE_VIEW}>
      <View style={styles.top}>
        <OfferTypeSwitch key={opening.count} initialType={kind} testIDs={IDS.filterBar} onChange={showKind} />
        <View style={styles.row}>
          <View style={{ maxWidth: width / 2.1 }}>
            <Typography variant="small1" numberOfLines={1} testID={IDS.POINT_BALANCE}>
              {t('profile_view_point_balance')}
            </Typography>
            <Typography variant="header3DarkBlue" numberOfLines={1} testID={IDS.POINT_TOTAL_POINT}>
              {getFormattedNumberWithDash(totalPoint)}
            </Typography>
          </View>
          <SortPicker
            {...sorting}
            isVisible={isPickerOpen}
            toggleDropdown={() => setIsPickerOpen(!isPickerOpen)}
            setOfferPickerVisible={setIsPickerOpen}
            maxTextWidth={width / 2.8}
            isToggleButtonWidthStable
            dropdownStyle={isIOS() && styles.iosMenu}
          />
        </View>
      </View>
      <Answered by={[offersQuery]} loading={<LoadingSpinner />}>
        <OfferGrid key={kind} kind={kind} offers={offers} onOpen={open} />
      </Answered>
    </View>
  );
}

/**
 * The zIndex keeps the upper part, with the picker's menu, above the grid that is drawn after it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  top: { zIndex: 1, gap: SPACINGS.c16, padding: SPACINGS.c16, paddingBottom: SPACINGS.c08 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  iosMenu: { right: -SPACINGS.c16 },
});
