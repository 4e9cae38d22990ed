/**
 * Holds the three consents of a booking, together with the state in which none is given.
 */
export interface Consents {
  isAcceptTermsAndConditions: boolean;
  isAcceptPersonalInformationCollection: boolean;
  isAcceptPersonalInfoUsageForMarketing: boolean;
}

export const NO_CONSENTS: Consents = {
  isAcceptTermsAndConditions: false,
  isAcceptPersonalInformationCollection: false,
  isAcceptPersonalInfoUsageForMarketing: false,
};
