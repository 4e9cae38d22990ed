/*
 * Runs the wallet's flows end to end through its public functions, with a simulated phone and a
 * sandbox in place of the services. A typical test starts a flow, answers the dialogs by their
 * button texts and then looks at the result, the keychain or what the sandbox received. The wallet
 * is initialised again before each test, since the flows read their settings from that shared
 * configuration. Failures are compared as codes, so an error that is not a `WalletError` shows up
 * as `failed`.
 */
import { createKeychainStorage } from '@tarvo/core/domains/wallet/storageAdapters';
import { biometrics } from '@tarvo/platform/biometrics';
import { simulatedSensor } from '@tarvo/platform/biometrics/index.web';
import { deviceLock } from '@tarvo/platform/deviceLock';
import { simulatedDocumentReader } from '@tarvo/platform/documentReader/index.web';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { storedKeys } from '@tarvo/platform/keyValueStore/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { presentations } from '@tarvo/sandbox/services/wallet/platform';
import { settings } from '@tarvo/settings';
import { sandbox } from '@tarvo/testing/sandbox';
import { waitFor } from '@testing-library/react-native';
import {
  BiometricAuthentication,
  CredentialActivityManager,
  errorCodeOf,
  getPresentationRequest,
  hasTravelDocument,
  initializeWalletCore,
  issueAndStore,
  present,
  scanPassport,
  TravelDocumentManager,
} from '../index';

const { apiConfig } = settings.wallet;
const DOCUMENTS_KEY = 'wallet.sdk.verifiable_credentials';
const PROMPT = { message: '', passcodeLabel: '', cancelLabel: 'Cancel' };
const REQUEST = `${apiConfig.platformApiBaseUrl}/requests/ZQ-9999999999`;

async function answering<Result>(work: Promise<Result>, ...buttons: string[]) {
  // The flow may reject while a button is still being waited for. This handler keeps that from
  // counting as an unhandled rejection; the caller still gets the original promise and its error.
  work.catch(() => undefined);
  for (const button of buttons) await waitFor(() => simulatedDialogs.press(button), { timeout: 15_000 });
  return work;
}

const scanAndStore = async (onStep: () => void = () => undefined, signal?: AbortSignal) =>
  issueAndStore(await scanPassport({ locale: 'en', isCheckingIn: false }), onStep, signal);
const add = (passport: string) => answering(scanAndStore(), passport, 'Read the chip', 'The holder');

beforeEach(() => {
  simulatedPermissions.camera.set('granted');
  return initializeWalletCore({ apiConfig, storageAdapter: createKeychainStorage() });
});

// A row's buttons show how far the flow gets. The first three stop before the reader opens, and
// `Expired` stops after the printed lines, before the chip is read. The last row fails at the read
// of stored documents that follows the chip, so it has no face step, while the one before it fails
// only once the document is to be stored.
test.each<[string, string[], (() => void)?]>([
  ['nfcUnsupported', [], () => simulatedDocumentReader.hasNfc.set(false)],
  ['noPasscode', [], () => simulatedSensor.set('noPasscode')],
  ['cameraDenied', [], () => simulatedPermissions.camera.set('blocked')],
  ['cancelled', ['Cancel']],
  ['expiredDocument', ['Expired']],
  ['faceMismatch', ['Velmora passport', 'Read the chip', 'Someone else']],
  ['issuedBefore2019', ['Issued in 2018', 'Read the chip', 'The holder']],
  ['offline', ['Velmora passport', 'Read the chip', 'The holder'], () => simulatedNetwork.set(false)],
  [
    'failed',
    ['Velmora passport', 'Read the chip', 'The holder'],
    () => simulatedKeychain.refusedServices.set([DOCUMENTS_KEY]),
  ],
  ['failed', ['Velmora passport', 'Read the chip'], () => failDeviceCall('keychain.get')],
])('adding ends as %s and stores nothing', async (code, buttons, prepare = () => undefined) => {
  prepare();
  expect(await answering(scanAndStore(), ...buttons).catch(errorCodeOf)).toBe(code);
  expect(simulatedKeychain.entries.get()).toEqual({});
});

test('who leaves while the document is being issued stores nothing', async () => {
  const page = new AbortController();
  // The callback aborts at `issuing`, which comes after the first presence check. The credential
  // is therefore still requested, and it is the second check, inside the storage update, that ends
  // the flow as `cancelled` before a write.
  const outcome = scanAndStore(() => page.abort(), page.signal);
  const answers = ['Velmora passport', 'Read the chip', 'The holder'];
  expect(await answering(outcome, ...answers).catch(errorCodeOf)).toBe('cancelled');
  expect(simulatedKeychain.entries.get()).toEqual({});
});

const WITHOUT_DISPLAY = {
  credentialInfo: { credentialId: '1' },
  passportNumberIdentifier: 'V00000000',
  givenName: 'MIRA',
  expiryDate: '20300101',
};

test.each([
  ['an unreadable entry', JSON.stringify([WITHOUT_DISPLAY]), WITHOUT_DISPLAY],
  ['another format', '{"credentials":[]}', '{"credentials":[]}'],
  ['half a text', '[{"credentialInfo":', '[{"credentialInfo":'],
])(
  'sets %s aside, and holds one document per issuer of one person until it is revoked',
  async (_, found, kept) => {
    simulatedKeychain.entries.set({ [DOCUMENTS_KEY]: found });
    await add('Soon to expire');
    await add('Norland passport');
    expect(await answering(scanAndStore(), "Someone else's", 'Read the chip').catch(errorCodeOf)).toBe(
      'otherHolder',
    );

    // One document is left of the two added, as the second has the same issuer and took the first
    // one's place.
    expect(await TravelDocumentManager.list()).toMatchObject([{ passportNumberIdentifier: 'N70315582' }]);
    expect(storedKeys()).toEqual([]);
    expect(JSON.stringify(deviceLog())).not.toMatch(/OKANDE|N70315582/);

    await sandbox.control('wallet/revoke');
    await TravelDocumentManager.remove(await TravelDocumentManager.findRevoked());
    expect(await hasTravelDocument()).toEqual({ hasTravelDocument: false });
    // What could not be read outlives the removal as the single item of a list: a parsed entry as
    // the object itself, broken text or another format as one string.
    expect(Object.values(simulatedKeychain.entries.get())).toEqual([JSON.stringify([kept]), '[]']);
  },
);

test('a phone silent about its sensor holds up nobody, and one silent about its passcode has failed', async () => {
  const never = new Promise<never>(() => {});
  jest.spyOn(biometrics, 'sensorInfo').mockReturnValueOnce(never);
  await answering(BiometricAuthentication.authenticate(PROMPT), 'Approve');

  jest.useFakeTimers();
  jest.spyOn(deviceLock, 'hasPasscode').mockReturnValueOnce(never);
  const outcome = scanPassport({ locale: 'en', isCheckingIn: false }).catch(errorCodeOf);
  // Equals `PATIENCE_MS`. The async form lets pending promises run first, which is needed because
  // the passcode timer starts only after the NFC query has been awaited.
  await jest.advanceTimersByTimeAsync(4000);
  expect(await outcome).toBe('failed');
});

test('shares only what was asked for, and only once the owner is recognised', async () => {
  const document = await add('Velmora passport');
  const request = await getPresentationRequest(REQUEST);
  const share = (answer: string) => answering(present(request, document, PROMPT), answer).catch(errorCodeOf);

  expect([await share('Fail'), await share('Cancel')]).toEqual(['authenticationFailed', 'cancelled']);
  sandbox.fault({ operation: 'wallet', status: 500 });
  expect(await share('Approve')).toBe('failed');
  expect(presentations()).toEqual([]);
  sandbox.clearFaults();
  sandbox.fault({ operation: 'wallet', loseAnswer: true, times: 1 });

  await share('Approve');
  // The answer was lost once, yet the sandbox must hold exactly one presentation, with the
  // requested claims and no others.
  expect(presentations().map(({ claims }) => Object.keys(claims))).toEqual([request.claims]);
  // The two unapproved attempts and the one that met a server error leave a single `sharingFailed`
  // between them.
  expect((await CredentialActivityManager.list(document)).map(({ type }) => type)).toEqual([
    'dataShared',
    'sharingFailed',
    'travelDocumentAdded',
  ]);
});

// The last three begin with the exact text of the platform's base URL, so comparing only the start
// of the string would accept them. `/requests/../offers/1`, for one, resolves to `/offers/1`.
test.each([
  'https://evil.test/requests/ZQ-9999999999',
  `${apiConfig.platformApiBaseUrl}.evil.test/requests/1`,
  `${apiConfig.platformApiBaseUrl}@evil.test/requests/1`,
  `${apiConfig.platformApiBaseUrl}/requests/../offers/1`,
])('%s is never called', async (address) => {
  expect(await getPresentationRequest(address).catch(errorCodeOf)).toBe('untrustedAddress');
  expect(sandbox.requests()).toEqual([]);
});
