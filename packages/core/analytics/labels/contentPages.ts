/*
 * Chooses the page name under which a content page is reported. Two tables hold the candidates,
 * one keyed by content page id and one by the screen that the page was opened from, which also
 * takes in the shared carousel detail rows. contentPageName picks one candidate from them, passes
 * it through toLogPageName and uses 'contentful' when nothing comes back. No state is kept, so the
 * same two arguments give the same name.
 */
import { toLogPageName } from '../eventNames';
import { lookUp } from '../lookUp';
import { CAROUSEL_DETAIL_PAGE_NAMES } from './carouselDetails';

/** Content page id to candidate page name. A candidate that the page table lacks falls back on purpose. */
export const CONTENTFUL_PAGE_SCREEN_TAGGING_PARAMS_MAPPING = {
  arrival_visa_tourist: 'arrivalVisaTourist',
  vltb: 'vltb',
  transfer_procedure: 'transferProcedure',
  services_and_facilities: 'qvxFacilitiesServices',
  service_and_facilities_ancillary_passenger_services: 'qvxFacilitiesServicesAssitanceAccessibility',
  service_and_facilities_electric_vehicles: 'qvxFSAAElectricVehicles',
  service_and_facilities_wheelchair_services: 'qvxFSAAWheelchair',
  service_and_facilities_meet_and_assist_services: 'qvxFSAAMeetAssistService',
  service_and_facilities_medical_services: 'qvxFSMedicalServices',
  service_and_facilities_child_care: 'qvxFSChildCare',
  service_and_facilities_babby_stroller_rental: 'qvxFSCCBabyStroller',
  service_and_facilities_nursing_rooms: 'qvxFSCCNursingRooms',
  service_and_facilities_unaccompanied_minors_service: 'qvxFSCCUnaccompaniedMinors',
  service_and_facilities_phone_and_internet: 'qvxFSPhoneAndInternet',
  service_and_facilities_charging_points: 'qvxFSPIChargingService',
  'S&F - Battery recharge service': 'qvxFSPIBatteryRechargeService',
  service_and_facilities_help_phones: 'qvxFSPIHelpPhones',
  service_and_facilities_public_phones_and_local_sim_cards: 'qvxFSPILocalSimCards',
  service_and_facilities_wifi_internet_access: 'qvxFSPIWifi',
  service_and_facilities_enquiries: 'qvxFSHelpEnquiries',
  service_and_facilities_airport_lost_and_found: 'qvxFSHELostAndFound',
  service_and_facilities_customer_service_centres: 'qvxFSHECSCentres',
  service_and_facilities_police_reporting_centres: 'qvxFSHEPoliceCentres',
  service_and_facilities_post_and_courier: 'qvxFSPostAndCourier',
  service_and_facilities_post_office: 'qvxFSPCPostOffice',
  service_and_facilities_drop_box_services_restricted_area: 'qvxFSPCDropBoxService',
  service_and_facilities_airport_courier_service: 'qvxFSPCAirportCourierServices',
  service_and_facilities_baggage_services: 'qvxFSBaggageServices',
  service_and_facilities_baggage_delivery: 'qvxFSBSDelivery',
  service_and_facilities_baggage_storage: 'qvxFSBSStorage',
  service_and_facilities_baggage_porter_service: 'qvxFSBSPorter',
  service_and_facilities_prayer_rooms: 'qvxFSPrayerRoom',
  service_and_facilities_print_and_document: 'qvxFSPrintDocument',
  service_and_facilities_conveyance_of_documents: 'qvxFSPDConveryanceOfDocuments',
  service_and_facilities_facsimile_service: 'qvxFSPDFacsimileService',
  service_and_facilities_photo_kiosks: 'qvxFSPDPhotoKiosks',
  service_and_facilities_printing_photocopying_and_scanning_service: 'qvxFSPDPrintingServices',
  service_and_facilities_refresh_and_relax: 'qvxFSRefreshRelax',
  service_and_facilities_airline_lounges: 'qvxFSRRAirportLounages',
  service_and_facilities_complimentary_shower_facilities: 'qvxFSRRShowerFacilities',
  service_and_facilities_drinking_water_facilities: 'qvxFSRRDrinkWaterFacilities',
  service_and_facilities_zumo_vip_lounge: 'qvxFSRRzumoVipLounger',
  service_and_facilities_nearby_hotels: 'qvxFSRRNearbyHotels',
  service_and_facilities_payin_corporate_lounges: 'qvxFSRRCorporateLounges',
  service_and_facilities_relaxation_corner: 'qvxFSRRRelaxationCorner',
  service_and_facilities_resting_lounge: 'qvxFSRRRestingLounge',
  service_and_facilities_sky_garden: 'qvxFSRRSkyGarden',
  service_and_facilities_smoking_lounges: 'qvxFSRRSmokingArea',
  service_and_facilities_the_quillane: 'qvxFSRRQuillane',
  service_and_facilities_currency_and_banking: 'qvxFSCurrencyBanking',
  service_and_facilities_banking_service: 'qvxFSCBBankingService',
  service_and_facilities_atm: 'qvxFSCBATM',
  service_and_facilities_money_exchange: 'qvxFSCBMoneyExchange',
} as const;

/** The screen that a content page was opened from, to candidate page name. */
export const CONTENTFUL_PAGE_PREVIOUS_SCREEN_TAGGING_PARAMS = {
  service_and_facilities_airline_lounges: 'qvxFSRRAirportLounagesDetail',
  ...CAROUSEL_DETAIL_PAGE_NAMES,
} as const;

/**
 * The previous screen outranks the page id: 'arrival_visa_tourist' gives 'arrivalVisaTourist' when
 * no previous screen is known, but 'contentful' when opened from "What's new?". Either argument
 * may be undefined, in which case lookUp finds no row for it.
 */
export function contentPageName(pageId: string | undefined, previousScreen: string | undefined) {
  // The page id is consulted only when the previous screen has no row at all. If it has a row
  // whose name toLogPageName then turns down, the search does not come back to the page id. A new
  // row in the previous-screen table therefore decides the name of every content page opened from
  // that screen, whatever its id.
  const candidate =
    lookUp(CONTENTFUL_PAGE_PREVIOUS_SCREEN_TAGGING_PARAMS, previousScreen) ??
    lookUp(CONTENTFUL_PAGE_SCREEN_TAGGING_PARAMS_MAPPING, pageId);
  // Guarantees a name for the caller. For example, 'service_and_facilities_atm' yields the
  // candidate 'qvxFSCBATM', toLogPageName does not accept it, and the page is reported as
  // 'contentful'.
  return toLogPageName(candidate) ?? 'contentful';
}
