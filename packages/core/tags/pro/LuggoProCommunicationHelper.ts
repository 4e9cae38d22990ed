/*
 * Builds the requests of a tag connection and checks the tag's answer to its challenge.
 * `getAuthenticationData` keeps the plain text of the challenge and sends it encrypted with one
 * key; `isAuthenticationResponseValid` decrypts the answer with the second key and compares it
 * with that text. Both calls must therefore go to the same instance, the challenge first.
 */
import { ecb } from '@noble/ciphers/aes.js';
import { concatBytes, equalBytes, hexToBytes, randomBytes } from '@noble/ciphers/utils.js';
import { settings } from '@tarvo/settings';
import dayjs from 'dayjs';
import { CommunicationCode } from './CommunicationCode';
import { asciiBytes, payloadOf } from './frames';

const BLOCK_LENGTH = 16;
const RANDOM_DIGITS = 8;

/**
 * Without padding, the input must fill whole blocks of 16 bytes, so the length of `secretA` plus
 * the eight digits has to fit.
 */
const aes = (key: string) => ecb(hexToBytes(key), { disablePadding: true });

function randomDigits() {
  // The remainder stays below 100,000,000 and may lose leading zeros, which the padding restores:
  // 4,200,000,042 leaves 42 and gives "00000042".
  const number = new DataView(randomBytes(4).buffer).getUint32(0) % 10 ** RANDOM_DIGITS;
  return String(number).padStart(RANDOM_DIGITS, '0');
}

/** Builds the requests of one connection. Nothing here may be logged. */
export class LuggoProCommunicationHelper {
  private authenticationKeyWithRandom?: string;

  constructor(private readonly secrets = settings.proTag) {}

  /** Each challenge replaces the one before, whose answer then fails. */
  getAuthenticationData() {
    this.authenticationKeyWithRandom = this.secrets.secretA + randomDigits();
    const block = aes(this.secrets.aesKey1).encrypt(asciiBytes(this.authenticationKeyWithRandom));
    return concatBytes(asciiBytes(CommunicationCode.RequestAuthentication), block);
  }

  isAuthenticationResponseValid(frame: Uint8Array) {
    const block = payloadOf(frame, BLOCK_LENGTH);
    // Refused before decrypting, which would throw on a partial block.
    if (!this.authenticationKeyWithRandom || block.length < BLOCK_LENGTH) return false;
    return equalBytes(aes(this.secrets.aesKey2).decrypt(block), asciiBytes(this.authenticationKeyWithRandom));
  }

  /** Carries the phone's own time, in its own zone. */
  getStatusRequestData() {
    return asciiBytes(CommunicationCode.SystemStatus + dayjs().format('YYYYMMDDHHmmss'));
  }

  getActivationData() {
    return asciiBytes(CommunicationCode.RequestActivation + CommunicationCode.Yes);
  }

  getSystemCheckData() {
    return asciiBytes(CommunicationCode.SystemCheck);
  }
}
