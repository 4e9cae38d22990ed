/*
 * Lists the content pages that the coach detail page links to, in the order of their buttons.
 * CoachInfoScreen turns each entry into a link row and uses the pageId as its React key, so the
 * ids must stay distinct. The const assertion keeps ids and text keys as literal types instead of
 * plain strings.
 */
import { TEST_IDS } from '@tarvo/ui/testIds';

const IDS = TEST_IDS.transportListViewPage.coachInfoScreen;

/** A page `withoutTitleParam` shows its own title, and the others the button's text. */
export const COACH_PAGES = [
  {
    pageId: 'mainland_macao_coaches',
    buttonText: 'coach_details_mainland_coach',
    testID: IDS.MAINLAND_MACAO_BUTTON,
    withoutTitleParam: true,
  },
  {
    pageId: 'coaches_airline_check_in_prd',
    buttonText: 'coach_details_airline_check_in_prd',
    testID: IDS.AIRLINE_CHECK_IN_PRD_BUTTON,
    withoutTitleParam: false,
  },
  {
    pageId: 'coaches_qvx_shenzhen_airport_link',
    buttonText: 'coach_details_qvx_shenzhen_airport_link',
    testID: IDS.QVX_SHENZHEN_AIRPORT_LINK_BUTTON,
    withoutTitleParam: true,
  },
  {
    pageId: 'corvanta',
    buttonText: 'coach_details_corvanta',
    testID: IDS.CORVANTA_BUTTON,
    withoutTitleParam: false,
  },
  {
    pageId: 'coaches_useful_link_number',
    buttonText: 'coach_details_useful_contacts',
    testID: IDS.USEFUL_CONTACTS_BUTTON,
    withoutTitleParam: true,
  },
] as const;
