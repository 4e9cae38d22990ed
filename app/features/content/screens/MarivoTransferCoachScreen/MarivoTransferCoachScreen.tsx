/*
 * Shows the transfer coach page: up to two operator buttons, a passenger information text and a
 * list of buttons that lead to Contentful pages. The operators come from locale-dependent stored
 * data, while the page list is fixed in the code. Pressing a page button closes the modal and then
 * navigates with the page's id and its translated title.
 */
import { bondedBusAgentAtom } from '@tarvo/core/domains/content/stores';
import { useLocaleAtomValue } from '@tarvo/core/domains/content/useLocaleAtomValue';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageButton, TransferCoachButton } from './buttons';

/**
 * Maps a Contentful page id to the key of its button text. The buttons appear in the order written
 * here, because Object.entries keeps the insertion order of such string keys. The ids are sent on
 * as page ids, so changing one changes which page is looked up.
 */
const PAGE_TITLES: Record<string, TranslationKey> = {
  bonded_bus_from_mainland_and_macao: 'transfer_coach_details_from_mainland_macao',
  bonded_bus_transfer_coach: 'transfer_coach_details_transfer_coach',
  bonded_bus_airline_check_in_mainland_and_macao:
    'transfer_coach_details_airline_checkin_land_based_control_points',
  bonded_bus_baggage_tag_through: 'transfer_coach_details_baggage_tag_through',
  bonded_bus_air_passenger_departure_tax_refund: 'transfer_coach_details_tax_refund',
  bonded_bus_baggage: 'transfer_coach_details_baggage',
  bonded_bus_useful_contacts: 'transfer_coach_details_useful_contacts',
};

export function MarivoTransferCoachScreen() {
  const { t } = useSprintfTranslation();
  const { closeModal } = useModal();
  // With no stored data both values are undefined, so the operator buttons are left out and the
  // rest of the page still shows.
  const { BBA1Info, BBA2Info } = useLocaleAtomValue(bondedBusAgentAtom) ?? {};
  const paddingBottom = useBottomClearance();
  // The header hook also returns the navigation object, which openPage uses.
  const navigation = useHeaderNavigationV2({
    headerTitle: '',
    headerLeftButtonTestID: TEST_IDS.transportListViewPage.MarivoTransferCoachScreen.BACK_BUTTON,
  });

  // The title goes along because ContentfulPageScreen prefers it over the record's own, so the
  // header there matches the button pressed, even before the record is found.
  function openPage(pageId: string, title: string) {
    closeModal();
    navigation.navigate('ContentfulPageScreen', { pageId, title });
  }

  // The gradient lies outside the scroll view and so stays in place while the white card moves
  // over it.
  return (
    <LinearGradient colors={[COLORS.darkBlue, COLORS.tradewind]} style={styles.screen}>
      <ScrollView
        alwaysBounceVertical
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom }}
      >
        <View style={styles.card}>
          {BBA2Info && <TransferCoachButton {...BBA2Info} />}
          {BBA1Info && <TransferCoachButton {...BBA1Info} />}
          <View style={styles.information}>
            <Typography role="heading" variant="header3">
              {t('transfer_coach_details_passenger_information_header')}
            </Typography>
            <Typography variant="body1">{t('transfer_coach_details_passenger_information_body')}</Typography>
          </View>
          {Object.entries(PAGE_TITLES).map(([pageId, key]) => (
            <PageButton key={pageId} title={t(key)} onPress={() => openPage(pageId, t(key))} />
          ))}
        </View>
      </ScrollView>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: {
    margin: SPACINGS.c20,
    paddingHorizontal: SPACINGS.c20,
    borderRadius: 12,
    backgroundColor: COLORS.white,
  },
  information: { paddingVertical: SPACINGS.c20, gap: SPACINGS.c12 },
});
