/**
 * Links the controls of car park booking, valet parking and parking charges to their event bases.
 * Within this table no base is used twice, so the base alone tells its controls apart. Several
 * differ only slightly and are easily swapped: parkingBookingCancelButton has
 * 'car_park_booking_detail_cancel', parkingBookingCancel has 'park_booking_detail_cancel_confirm',
 * and parkingBookingCancelConfirm has 'car_park_booking_cancel_confirm'. Cancelling and modifying
 * likewise have separate bases for their confirmations and email verification screens.
 * buttonTable.ts spreads this table last but one, so a key added here replaces the same key in the
 * tables before it, and only the tags table can replace one from here.
 */
export const PARKING_BUTTONS = {
  parkingBook: 'parking_car_park_booking_payment',
  parkingAvailableParkingLocation: 'parking_space_available_table_map',
  parkingBookingPaymentInfo: 'car_park_booking_payment_info',
  parkingBookingPaymentClose: 'car_park_booking_payment_close',
  makeNewBooking: 'car_park_make_new_booking',
  parkingManagement: 'car_park_search_your_booking',
  parkingBookingDetailEditConfirmToast: 'park_booking_detail_edit_confirm',
  parkingChargesPrivateCars: 'parking_charges_private_cars',
  parkingChargesMotorcycles: 'parking_charges_motorcycles',
  parkingChargesUlLGV: 'parking_charges_ult_lgv',
  transportTrafficMapEnlarge: 'transport_traffic_map_enlarge',
  carMaintenanceCard: 'parking_car_maintenance',

  valetParkingBook: 'bookNow',
  valetParkingCheck: 'checkAvailability',
  valetParkingWashCar: 'parking_valet_parking',

  parkingBookingPaymentConfirm: 'car_park_booking_confirmation',
  parkingBookingPersonalDetailsScreenBack: 'car_park_booking_contact_back',
  parkingBookingPersonalDetailsScreenInfo: 'car_park_booking_contact_info',
  parkingBookingPersonalDetailsScreenLink: 'car_park_booking_link',
  parkingBookingPersonalDetailsScreenProceed: 'car_park_booking_contact_proceed',
  parkingBookingPersonalDetailsScreenTimeoutToast: 'car_park_booking_time_toaster',

  parkingBookingSearch: 'car_park_search_booking_search',
  parkingBookingManagementScreenNoResultFound: 'car_park_search_no_result',

  parkingBookNow: 'car_park_booking_book_now',
  carParkBookingProductsBack: 'car_park_booking_products_back',
  carParkBookingProductsInfo: 'car_park_booking_products_info',
  carParkBookingProductsMoreInfo: 'car_park_booking_products_more_info',
  carParkBookingDateModify: 'car_park_booking_date_modify',
  carParkBookingProduct: 'car_park_booking_product',

  parkingBookingCancel: 'park_booking_detail_cancel_confirm',
  parkingBookingCancelButton: 'car_park_booking_detail_cancel',
  parkingBookingDetailEditIcon: 'car_park_booking_detail_edit',

  parkingBookingCancelConfirm: 'car_park_booking_cancel_confirm',
  parkingBookingModifyConfirm: 'car_park_booking_modify_confirm',
  parkingBookingCancelEmailVerificationScreenClose: 'car_park_booking_cancel_email_close',
  parkingBookingModifyEmailVerificationScreenClose: 'car_park_booking_modify_email_close',

  carParkBookingDateScreenClose: 'car_park_booking_date_close',
  carParkBookingDateScreenInfo: 'car_park_booking_date_info',
  carParkBookingCheckAvailability: 'car_park_booking_check_availability',

  parkingBookingRefundScreenUnderstandTap: 'car_park_booking_refund_understand_tap',
  parkingBookingRefundScreenClose: 'car_park_booking_refund_screen_close',

  paymentResultScreenSuccessDone: 'car_park_booking_success_done',
  paymentResultScreenFailureDone: 'car_park_booking_fail_done',
};
