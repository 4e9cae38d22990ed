/*
 * Builds the list of content pages linked from the ferry detail page. Only the first entry depends
 * on the direction of travel, and the six after it are the same for both. The page ids serve as
 * React keys in FerryInfoScreen, so they must stay distinct.
 */
import { TEST_IDS } from '@tarvo/ui/testIds';

const IDS = TEST_IDS.transportListViewPage.ferryInfoScreen;

/**
 * Holds a page id and a button text, to which ferryPagesOf adds the test identifier shared by both
 * directions.
 */
const ARRIVING = ['ferry_transfer_from_mainland_macao', 'ferry_details_from_mainland_macao'] as const;
const DEPARTING = ['ferry_transfer_to_mainland_macao', 'ferry_details_to_mainland_macao'] as const;

/** Each page's id, its button's text and that button's test identifier. */
export const ferryPagesOf = (isArrival: boolean) =>
  [
    [...(isArrival ? ARRIVING : DEPARTING), IDS.MAINLAND_MACAO_BUTTON],
    ['marivo_ferry', 'ferry_details_ferry_transfer', IDS.FERRY_TRANSFER_BUTTON],
    ['ferry_transfer_airline_check_in_prd', 'ferry_details_check_in_prd', IDS.CHECK_IN_PRD_BUTTON],
    [
      'ferry_transfer_baggage_tag_through',
      'ferry_details_baggage_tag_through',
      IDS.BAGGAGE_TAG_THROUGH_BUTTON,
    ],
    ['bonded_bus_air_passenger_departure_tax_refund', 'ferry_details_tax_refund', IDS.TAX_REFUND_BUTTON],
    ['ferry_transfer_baggage', 'ferry_details_baggage', IDS.BAGGAGE_BUTTON],
    ['ferry_transfer_useful_link_number', 'ferry_details_useful_contacts', IDS.USEFUL_CONTACTS_BUTTON],
  ] as const;
