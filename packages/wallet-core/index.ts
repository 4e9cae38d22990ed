export { AppLogger } from './AppLogger';
export { BiometricAuthentication } from './BiometricAuthentication';
export { initializeWalletCore, type StorageAdapter } from './configuration';
export { CredentialActivityManager } from './documents/CredentialActivityManager';
export { hasTravelDocument } from './documents/documentStore';
export {
  getOfferHolder,
  type IssuingStep,
  issueAndStore,
  type PendingDocument,
  prepareOffer,
  scanPassport,
} from './documents/issuance';
export { type CredentialLifecycleStatus, getLifecycleStatus, isUsable } from './documents/lifecycle';
export {
  declineRequest,
  getPresentationRequest,
  type PresentationRequestInfo,
  present,
} from './documents/presentation';
export type {
  ClaimName,
  CredentialActivity,
  CredentialActivityType,
  CredentialInfo,
  Localized,
  TravelDocument,
} from './documents/records';
export { TravelDocumentManager } from './documents/TravelDocumentManager';
export { DocumentReaderModule } from './reader/DocumentReaderModule';
export { getPlatformPageUrl, isIdvOfferExpired } from './services/addresses';
export { errorCodeOf, type TravelDocumentErrorCode, WalletError } from './WalletError';
