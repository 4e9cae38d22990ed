export const PAGE_TAGGING_PARAMS_MAPPING = {
  parkingBookingProduct: {
    new: 'new',
    modify: 'modify',
  },
} as const;

/** Answers, by the translation key of the button pressed. */
export const MESSAGE_MAPPING = {
  parkingBookingDetailEditConfirmToast: {
    generic_proceed: 'Yes',
    generic_cancel: 'No',
  },
} as const;

/** A word of a form error, to the field that it is about. Earlier rows win. */
export const ERROR_FIELD_MAPPING = {
  licence: 'licensePlateNumber',
  email: 'emailAddress',
  contact: 'localContactNumber',
  flight: 'departureFlight',
} as const;

export function errorFieldOf(errorText: string) {
  const text = errorText.toLowerCase().replace('license', 'licence');
  return Object.entries(ERROR_FIELD_MAPPING).find(([word]) => text.includes(word))?.[1];
}
