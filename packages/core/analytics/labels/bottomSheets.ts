/*
 * Holds the analytics tagging of each bottom sheet: its page name, its close button and a
 * description. The sheet's own name is the key, and SheetTrackingName is derived from those keys,
 * so a new entry extends the type by itself. The feedback sheets share one page name and one close
 * button, which leaves the description to tell them apart.
 */
import type { ButtonName } from '../buttons/buttonTable';
import type { PageName } from '../pages/pageTable';

interface SheetTagging {
  pageName: PageName;
  /** "modalClose" when absent. */
  closeButtonName?: ButtonName;
  /** Sent as `screen_name`. */
  description: string;
}

/**
 * Checked with "satisfies" rather than annotated, since an annotation of Record<string,
 * SheetTagging> would widen the keys to string and SheetTrackingName with them. A key need not
 * equal its page name: luggoProModalFlightLinkedModal has the page
 * 'luggoProModalFlightLinkedScreen'.
 */
const SHEETS = {
  flightDetailLuggoModal: {
    pageName: 'flightDetailLuggoModal',
    description: 'Link Luggo Flight Detail',
  },
  carParkBookingFeedbackModal: {
    pageName: 'feedbackModal',
    closeButtonName: 'feedbackClose',
    description: 'Car park booking feedback',
  },
  luggoFeedbackModal: {
    pageName: 'feedbackModal',
    closeButtonName: 'feedbackClose',
    description: 'Luggo feedback',
  },
  flightInsuranceFeedbackModal: {
    pageName: 'feedbackModal',
    closeButtonName: 'feedbackClose',
    description: 'Flight insurance feedback',
  },
  inboxMessageFeedbackModal: {
    pageName: 'feedbackModal',
    closeButtonName: 'feedbackClose',
    description: 'Inbox message feedback',
  },
  generalFeedbackModal: {
    pageName: 'feedbackModal',
    closeButtonName: 'feedbackClose',
    description: 'General feedback',
  },
  luggoProModalBluetoothPermissionModal: {
    pageName: 'luggoProModalBluetoothPermissionModal',
    description: 'Luggo Pro turn on Bluetooth',
  },
  luggoProModalFirmwareUpdateModal: {
    pageName: 'luggoProModalFirmwareUpdateModal',
    description: 'Luggo Pro Firmware Update',
  },
  luggoProModalHowToFindLuggoModal: {
    pageName: 'luggoProModalHowToFindLuggoModal',
    description: 'How to find Luggo lD',
  },
  luggoProModalFlightLinkedModal: {
    pageName: 'luggoProModalFlightLinkedScreen',
    description: 'Flight Linked to Luggo Succes',
  },
} satisfies Record<string, SheetTagging>;

export type SheetTrackingName = keyof typeof SHEETS;

/**
 * The wider type lets closeButtonName be read on any entry; in SHEETS itself, entries that omit it
 * don't have the property in their type.
 */
export const CUSTOM_BOTTOM_SHEET_MODAL_MAPPING: Record<SheetTrackingName, SheetTagging> = SHEETS;
