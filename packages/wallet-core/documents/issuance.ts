/*
 * Turns a passport or an offer into a stored travel document. `scanPassport` or `prepareOffer`
 * readies the reader and returns a `PendingDocument`; `issueAndStore` then compares a live photo,
 * requests the credential and puts it in the stored list. No document is written before that last
 * stage, so a pending one can simply be dropped. Reader results pass through `fromReader`, which
 * turns known reader errors into wallet codes and parses the text by a given shape.
 */
import { permissions } from '@tarvo/platform/permissions';
import { BiometricAuthentication } from '../BiometricAuthentication';
import { configuration } from '../configuration';
import { DocumentReaderModule } from '../reader/DocumentReaderModule';
import { getPlatformPageUrl, platformPathOf } from '../services/addresses';
import { callService } from '../services/callService';
import { parseAnswer, type Shape } from '../services/parseAnswer';
import { WalletError } from '../WalletError';
import { CredentialActivityManager } from './CredentialActivityManager';
import { storedDocuments } from './documentStore';
import { isUsable } from './lifecycle';
import type { Claims, TravelDocument } from './records';

const MAX_NFC_RETRIES = 2;

type Holder = Pick<Claims, 'familyName' | 'givenNames' | 'birthDate' | 'sexCode' | 'issuerCode'>;

/** A document that has been read or offered, and waits for its holder's live photo. */
export interface PendingDocument {
  holder: Holder;
  source: { chip: { claims: Claims; issueDate: string } } | { idvOffer: string };
  /** The stored document of the same issuer, whose place it will take. */
  replaces?: TravelDocument;
}

/**
 * Reported in this order: `securing` comes just before the document is written, `storing` just
 * before its history is.
 */
export type IssuingStep = 'issuing' | 'securing' | 'storing';

async function fromReader<Value>(result: Promise<string>, shape: Shape<Value>) {
  // Errors with other codes pass unchanged and end as `failed` in `errorCodeOf`.
  const text = await result.catch((error: { code?: unknown } | undefined) => {
    if (error?.code === 'CANCELLED') throw new WalletError('cancelled');
    throw error?.code === 'CONTINUE_CHECK_IN' ? new WalletError('continueCheckIn') : error;
  });
  return parseAnswer(text, shape);
}

async function prepareReader(locale: string) {
  // Comes first, so a phone without a passcode is never asked for the camera.
  await BiometricAuthentication.requirePasscode();
  if ((await permissions.request('camera')) !== 'granted') throw new WalletError('cameraDenied');
  DocumentReaderModule.setupLanguage(locale);
  DocumentReaderModule.setDomain(configuration().apiConfig.walletApiBaseUrl.replace(/^\w+:\/\//, ''));
}

/** A phone holds the documents of one person only. */
async function pendingFor(holder: Holder, source: PendingDocument['source']): Promise<PendingDocument> {
  const stored = await storedDocuments.read();
  const isSameHolder = ({ familyName, givenName, birthDate }: TravelDocument) =>
    familyName === holder.familyName && givenName === holder.givenNames && birthDate === holder.birthDate;
  // Holds for an empty list, so the first document may belong to anyone. After that both names and
  // the birth date must match exactly.
  if (!stored.every(isSameHolder)) throw new WalletError('otherHolder');
  return { holder, source, replaces: stored.find(({ issuerCode }) => issuerCode === holder.issuerCode) };
}

export async function scanPassport({ locale, isCheckingIn }: { locale: string; isCheckingIn: boolean }) {
  if (!(await DocumentReaderModule.isNfcAvailable())) throw new WalletError('nfcUnsupported');
  await prepareReader(locale);

  const privacyPolicyURL = getPlatformPageUrl('privacy', locale);
  const key = await fromReader(DocumentReaderModule.scanMrz({ privacyPolicyURL }), ({ mrz }) => mrz);
  if (!isUsable(key)) throw new WalletError('expiredDocument');

  // The chip is opened with the document number, birth date and expiry date printed on the page,
  // so the printed lines have to be read first.
  const chip = await fromReader(
    DocumentReaderModule.scanPassportWithNfc(
      key.documentNumber,
      key.dateOfBirth,
      key.expiryDate,
      key.issuerCode,
      isCheckingIn,
      MAX_NFC_RETRIES,
      isCheckingIn,
    ),
    (schemas) => schemas.chip,
  );
  return pendingFor(chip.claims, { chip });
}

export const getOfferHolder = (idvOffer: string): Promise<Holder> =>
  callService('platform', platformPathOf('offers', idvOffer), ({ offer }) => offer);

export async function prepareOffer(idvOffer: string, holder: Holder, locale: string) {
  await prepareReader(locale);
  return pendingFor(holder, { idvOffer });
}

async function verifyFace({ holder, source }: PendingDocument) {
  // Only one of the two is filled: the portrait read from the chip, or the offer when the document
  // did not come from a chip.
  const [photo, offer] = 'chip' in source ? [source.chip.claims.portrait, ''] : ['', source.idvOffer];
  const { isMatch } = await fromReader(
    DocumentReaderModule.captureFace(
      'verify',
      photo,
      offer,
      false,
      holder.familyName,
      holder.givenNames,
      holder.birthDate,
      holder.sexCode,
    ),
    ({ face }) => face,
  );
  if (!isMatch) throw new WalletError('faceMismatch');
}

const requestCredential = ({ source }: PendingDocument) =>
  'chip' in source
    ? callService('wallet', '/credentials', ({ credential }) => credential, source.chip)
    : callService(
        'platform',
        `${platformPathOf('offers', source.idvOffer)}/claim`,
        ({ credential }) => credential,
        {},
      );

/** Takes the live photo, has the document issued and stores it, unless its holder has left meanwhile. */
export async function issueAndStore(
  pending: PendingDocument,
  onStep: (step: IssuingStep) => void,
  signal?: AbortSignal,
) {
  const checkPresence = () => {
    if (signal?.aborted) throw new WalletError('cancelled');
  };
  await verifyFace(pending);
  checkPresence();

  onStep('issuing');
  const { claims, ...credentialInfo } = await requestCredential(pending);
  const { givenNames, ...otherClaims } = claims;
  const document: TravelDocument = { ...otherClaims, givenName: givenNames, credentialInfo };

  onStep('securing');
  await storedDocuments.update((stored) => {
    // Checked again because the holder may leave while the credential is being requested. A throw
    // in here keeps the new document out of storage, though the service has already issued it.
    checkPresence();
    // With N and V stored, a new N gives V, N: the old one goes and the new one ends the list.
    // This filters the list as it is now and not by `pending.replaces`, which was read before the
    // photo.
    return [...stored.filter(({ issuerCode }) => issuerCode !== document.issuerCode), document];
  });

  onStep('storing');
  // The document is already stored by now. The activity manager logs its own storage failures and
  // does not reject, so a lost history entry cannot make the issuing look failed.
  if (pending.replaces)
    await CredentialActivityManager.forget([pending.replaces.credentialInfo.credentialId]);
  const type = pending.replaces ? 'travelDocumentReplaced' : 'travelDocumentAdded';
  await CredentialActivityManager.record({ credentialId: credentialInfo.credentialId, type });
  return document;
}
