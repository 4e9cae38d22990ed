/*
 * Checks the challenge and the frame decoders without any Bluetooth. The tag's side is played here
 * with fixed keys: Node's cipher recovers the challenge from the request, and the second key
 * encrypts it into the answer. Handwritten frames then show how the decoders treat lengths,
 * cut-off payloads and result characters.
 */
import { createDecipheriv } from 'node:crypto';
import { ecb } from '@noble/ciphers/aes.js';
import { bytesToHex, hexToBytes } from '@noble/ciphers/utils.js';
import {
  asciiBytes,
  decodeRequestActivationResponse,
  decodeResponse,
  decodeSystemCheckResponse,
} from './frames';
import { LuggoProCommunicationHelper } from './LuggoProCommunicationHelper';

const SECRETS = {
  secretA: 'PREFIX01',
  aesKey1: '000102030405060708090a0b0c0d0e0f',
  aesKey2: '2b7e151628aed2a6abf7158809cf4f3c',
};

const encryptBlock = (key: string, block: Uint8Array) =>
  ecb(hexToBytes(key), { disablePadding: true }).encrypt(block);

/**
 * Skips the two code characters. Automatic padding is off because the 16 bytes are all text, with
 * no padding to remove.
 */
const challengeIn = (frame: Uint8Array) =>
  createDecipheriv('aes-128-ecb', hexToBytes(SECRETS.aesKey1), null)
    .setAutoPadding(false)
    .update(frame.slice(2))
    .toString();

/**
 * An answer has 20 bytes: the code "00", the length bytes 0 and 16, then the encrypted block.
 */
const answerTo = (frame: Uint8Array) =>
  Uint8Array.of(...asciiBytes('00'), 0, 16, ...encryptBlock(SECRETS.aesKey2, asciiBytes(challengeIn(frame))));

test('the cipher gives the AES-128 test vector of FIPS 197', () => {
  const block = encryptBlock(SECRETS.aesKey1, hexToBytes('00112233445566778899aabbccddeeff'));
  expect(bytesToHex(block)).toBe('69c4e0d86a7b0430d8cdb78070b4c55a');
});

test('only a whole answer to the last challenge authenticates', async () => {
  const helper = new LuggoProCommunicationHelper(SECRETS);
  const first = await helper.getAuthenticationData();
  const second = await helper.getAuthenticationData();

  // 3030 is "00" in hex, and 32 hex digits are one block of 16 bytes.
  expect(bytesToHex(second)).toMatch(/^3030[0-9a-f]{32}$/);
  expect(challengeIn(second)).toMatch(/^PREFIX01\d{8}$/);
  expect(helper.isAuthenticationResponseValid(answerTo(second))).toBe(true);
  // Cutting the last of 20 bytes leaves 15 of payload, which cannot equal the 16 expected.
  expect(helper.isAuthenticationResponseValid(answerTo(second).slice(0, 19))).toBe(false);
  // The second challenge replaced the expected answer, so a correct answer to the first no longer
  // counts.
  expect(helper.isAuthenticationResponseValid(answerTo(first))).toBe(false);
});

test("the status request carries the phone's local time", () => {
  // Date counts months from 0, so 1 is February and appears as 02 in the request.
  jest.useFakeTimers({ now: new Date(2031, 1, 3, 9, 5, 7) });
  expect(new LuggoProCommunicationHelper().getStatusRequestData()).toEqual(asciiBytes('1020310203090507'));
});

// The first row adds 3 and 5 and takes eight of ten letters. The second asks for eight and finds
// three. In the third the missing length bytes count as 0.
test.each([
  ['04\x03\x05abcdefghij', 'abcdefgh'],
  ['04\x00\x08abc', 'abc'],
  ['04', ''],
])('the identity text of %j is %j', (frame, text) => {
  expect(decodeResponse(asciiBytes(frame))).toBe(text);
});

test('only "YS" activates', () => {
  const frames = ['20..YS', '20..NO', '20..Y'].map(asciiBytes);
  expect(frames.map(decodeRequestActivationResponse)).toEqual([true, false, false]);
});

test('a self-test answer names the failed steps, and a short one is refused', () => {
  // The 1 stands third, which is the place of gSensor.
  const check = decodeSystemCheckResponse(asciiBytes('40..00100000'));
  expect([check.failuresCount(), check.getSuccessStatus('gSensor'), check.getSuccessStatus('gps')]).toEqual([
    1,
    false,
    true,
  ]);
  // Seven result characters are one too few.
  expect(() => decodeSystemCheckResponse(asciiBytes('40..0000000'))).toThrow('Invalid result codes');
});
