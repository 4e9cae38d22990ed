/*
 * Turns an error into a picture and texts for the user and shows them as a notice. errorCodeOf
 * reduces the error to a code, the table gives the row for it, and a code without a row falls back
 * to the general failure. The hook's function first passes the error to the caller, then waits for
 * the answer to the notice, and opens the system settings if the failure offers that and the user
 * confirms.
 */
import { systemSettings } from '@tarvo/platform/systemSettings';
import { AppLogger, errorCodeOf, type TravelDocumentErrorCode } from '@tarvo/wallet-core';
import { Images } from '../assets/Images';
import type { Drawing } from '../assets/icons/iconStyles';
import { type TextKey, t } from '../texts/translate';
import { useNotice } from './NoticeHost';

/**
 * The last entry is optional; a row without it gives a notice that has no way to the settings.
 */
type Failure = [picture: Drawing, title: TextKey, message: TextKey, settingsButton?: TextKey];

const GENERAL_FAILURE: Failure = [Images.HyperlinkExclamation, 'somethingWentWrong', 'pleaseTryAgainLater'];

const FAILURES: Partial<Record<TravelDocumentErrorCode, Failure>> = {
  noPasscode: [
    Images.ShieldKeyhole,
    'deviceNotSecuredWithPasscode',
    'passcodeRequiredToSecureTravelData',
    'setupDevicePasscode',
  ],
  cameraDenied: [
    Images.ShieldKeyhole,
    'cameraPermissionRequired',
    'allowCameraAccessToScanDocument',
    'openSettings',
  ],
  authenticationFailed: [Images.FingerprintX, 'authenticationUnsuccessful', 'pleaseTryAgain'],
  nfcUnsupported: [Images.PassportExclamation, 'nfcNotSupported', 'nfcNotSupportedDevice'],
  faceMismatch: [Images.PassportExclamation, 'selfieMismatch', 'pleaseTryAgain'],
  otherHolder: [Images.Duplicate, 'individualDeviceUseOnly', 'ownTravelDocumentOnly'],
  expiredDocument: [Images.Calendar, 'expiredDocument', 'expiredTravelDocumentNotSupported'],
  issuedBefore2019: [Images.Calendar, 'travelDocumentIssuedBefore2019', 'velmoraPassportNotSupported'],
  notEligible: [Images.PassportExclamation, 'errorOccurred', 'documentNotEligibleForService'],
  invalidData: [Images.PassportExclamation, 'invalidDocumentData', 'pleaseTryAgain'],
  sessionExpired: [Images.HyperlinkExclamation, 'sessionExpired', 'sessionExpiredVerification'],
  untrustedAddress: [Images.HyperlinkExclamation, 'errorOccurred', 'sessionExpiredVerification'],
  offline: [Images.HyperlinkExclamation, 'somethingWentWrong', 'noInternetConnectionAvailable'],
};

export function describeFailure(error: unknown) {
  const [picture, title, message, settingsButton] = FAILURES[errorCodeOf(error)] ?? GENERAL_FAILURE;
  // Title and message are translated here, but settingsButton stays a key, as showNotice gets its
  // button labels as keys, such as 'cancel' below.
  return { picture, title: t(title), message: t(message), settingsButton };
}

/** Gives the function that explains an error to the user. The user's own cancelling is no error. */
export function useFailureNotice(onError?: (error: unknown) => void) {
  const showNotice = useNotice();

  return async (error: unknown) => {
    if (errorCodeOf(error) === 'cancelled') return;
    // Runs before the notice, so the caller knows of the error even while the user has not
    // answered.
    onError?.(error);
    const { settingsButton, ...texts } = describeFailure(error);
    // Without a settings button both labels are undefined. For cameraDenied they are
    // 'openSettings' and 'cancel'.
    const isConfirmed = await showNotice({
      ...texts,
      confirm: settingsButton,
      dismiss: settingsButton && 'cancel',
    });
    // A rejected open is logged and goes no further, so the function still resolves.
    if (settingsButton && isConfirmed)
      await systemSettings.open().catch((failure) => AppLogger.warn('settings:not-opened', failure));
  };
}
